/*
 * Wraps the experience questions in a dialog whose visibility lives in a module-level overlay. The
 * survey offer, the closing controls and outside callers of `show` and `hide` all act on that one
 * overlay.
 */
import { useAppSelector } from '@/state/hooks';
import { createOverlay } from '@/state/overlays';
import { isOn } from '@/utils/values';
import { Modal } from '../overlays/Modal';
import { lazyComponent } from '../layout/lazyComponent';
import { useSurveyOffer } from './useSurveyOffer';

/**
 * The questions bring their animations along, so they are loaded separately from this dialog.
 */
const Questions = lazyComponent(async () => (await import('./ExperienceSteps')).ExperienceSteps);

const survey = createOverlay(false);
const show = () => survey.show(true);

/** The user experience survey, offered when the store's `csi_status` is on. */
function ExperienceDialog() {
  const isVisible = survey.useContent();
  const isEligible = useAppSelector(({ auth }) => isOn(auth.infoStore.csi_status));
  useSurveyOffer({ isEligible, after: 15_000, open: show, close: survey.hide });
  return (
    <Modal isVisible={isVisible} onClose={survey.hide} backdropOpacity={0.4} testID="ModalUserExperience">
      <Questions onClose={survey.hide} />
    </Modal>
  );
}

/**
 * Attaching the controls to the component lets other code open the survey without a ref or props.
 */
export const ModalUserExperience = Object.assign(ExperienceDialog, { show, hide: survey.hide });
