/*
 * Asks the service whether a net promoter survey is due, fetches its questions and shows them in a
 * dialog. An overlay shared by the whole module holds the stage: null for hidden, then the
 * questions, then the thanks once the answers are accepted. The check stores the questions in
 * local state before it reports that the survey is due.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CHECK_USER_NET_PROMOTOR_SCORE_ACTION, GET_NET_PROMOTOR_QUESTION_ACTION } from '@/actions/tracking';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { useAppSelector } from '@/state/hooks';
import { createOverlay } from '@/state/overlays';
import type { NetPromotorQuestion } from '@/state/records';
import { isOn } from '@/utils/values';
import { useScreen } from '../hooks/useScreen';
import { Modal } from '../overlays/Modal';
import { PromotorSurvey } from './PromotorSurvey';
import { SurveyThanks } from './SurveyEnd';
import { useIsOwnerOrSupervisor, useSurveyOffer } from './useSurveyOffer';

const survey = createOverlay<'questions' | 'thanks' | null>(null);
const show = () => survey.show('questions');

/** The net promoter survey dialog. Resets each time it is shown. */
function PromotorDialog() {
  const mode = survey.useContent();
  const { height } = useScreen();
  // Stands in for the fetched questions when there are none, for instance if `show` is called
  // before the check has fetched any.
  const known = useAppSelector(({ auth }) => auth.netpromotor?.surveys?.question);
  const [questions, setQuestions] = useState<NetPromotorQuestion[]>();
  useSurveyOffer({
    isEligible: useIsOwnerOrSupervisor(),
    isDue: async () => {
      // Taken before the first `await`, so that it reflects the moment the check began and not
      // whatever is current after the reply. Keep this order.
      const inStore = pinStore();
      const { data } = await CHECK_USER_NET_PROMOTOR_SCORE_ACTION();
      if (!isOn(data.status_available_submission)) return false;
      // Must finish before true is returned, or the dialog could open without its questions. If
      // the fetch throws, the check fails as well.
      setQuestions((await inStore(() => GET_NET_PROMOTOR_QUESTION_ACTION())).data);
      return true;
    },
    after: 10_000,
    open: show,
    close: survey.hide,
  });
  return (
    <Modal isVisible={mode !== null} onClose={survey.hide} backdropOpacity={0.4}>
      {mode === 'thanks' ? (
        <SurveyThanks onClose={survey.hide} />
      ) : (
        <View style={[styles.room, { height: height * 0.8 }]}>
          <PromotorSurvey
            questions={questions ?? known}
            askComment={language.netPromotorAsk}
            onLater={survey.hide}
            onSent={() => survey.show('thanks')}
          />
        </View>
      )}
    </Modal>
  );
}

export const ModalUserNetPromotor = Object.assign(PromotorDialog, { show, hide: survey.hide });

/**
 * Caps the height of 80 percent of the screen: a height of 800 gives 640, but 1000 gives 680
 * instead of 800.
 */
const styles = StyleSheet.create({ room: { maxHeight: 680 } });
