/*
 * Offers the satisfaction questions in a dialog once the service and the store's age both allow
 * it. Visibility lives in a module-level overlay, which the offer and the attached `show` and
 * `hide` share.
 */
import { CHECK_USER_SATISFACTION_ACTION } from '@/actions/tracking';
import { useAppSelector } from '@/state/hooks';
import { createOverlay } from '@/state/overlays';
import { monthsBetween, newDate } from '@/utils/dates';
import { isOn } from '@/utils/values';
import { Modal } from '../overlays/Modal';
import { lazyComponent } from '../layout/lazyComponent';
import { useIsOwnerOrSupervisor, useSurveyOffer } from './useSurveyOffer';

const Questions = lazyComponent(async () => (await import('./SatisfactionSteps')).SatisfactionSteps);

const survey = createOverlay(false);
const show = () => survey.show(true);

/** The satisfaction survey, offered to owners and supervisors of stores older than a month. */
function SatisfactionDialog() {
  const isVisible = survey.useContent();
  // Keeps the part before the first space, which drops the time of day; it stays undefined when
  // the store has no creation time.
  const created = useAppSelector(({ auth }) => auth.store.created_time?.split(' ')[0]);
  useSurveyOffer({
    isEligible: useIsOwnerOrSupervisor(),
    isDue: async () => {
      const { data } = await CHECK_USER_SATISFACTION_ACTION();
      // The service's answer comes first, so the age is computed only if it agrees. The comparison
      // is strict: a result of exactly 1 month isn't enough.
      return isOn(data.can_take_survey) && monthsBetween(new Date(), newDate(created)) > 1;
    },
    after: 10_000,
    open: show,
    close: survey.hide,
  });
  return (
    <Modal isVisible={isVisible} onClose={survey.hide} backdropOpacity={0.4} testID="ModalUserSatisfaction">
      <Questions />
    </Modal>
  );
}

export const ModalUserSatisfaction = Object.assign(SatisfactionDialog, { show, hide: survey.hide });
