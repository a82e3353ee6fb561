import { HANDLE_CSAT, POST_STORE_CAST_ACTION } from '@/actions/ServiceFacade';
import { SurveyPager } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useAppSelector } from '@/state/hooks';
import type { CsatSurveyOption } from '@/state/records';
import { SurveyScreen } from './SurveyScreen';

const choicesOf = (options?: CsatSurveyOption[]) =>
  (options ?? []).map(({ id, ...choice }) => ({ ...choice, value: id }));

/** Satisfaction survey about the product explanation, installation and training. */
export function CSAT() {
  const { billing, surveys } = useAppSelector((state) => state.auth.csat) ?? {};
  return (
    <SurveyScreen headline={language.csatHeadline} onEnd={HANDLE_CSAT}>
      {({ onLater, onSent }) => (
        <SurveyPager
          survey="satisfaction"
          questions={[
            { title: language.csatAskRate1, choices: choicesOf(surveys?.explanation) },
            { title: language.csatAskRate2, choices: choicesOf(surveys?.training) },
          ]}
          askComment={language.csatAskRate3}
          onLater={onLater}
          onSend={async ({ ratings: [explanation, training], feedback }) => {
            const { status } = await POST_STORE_CAST_ACTION({
              billing_item_id: billing,
              csat_survey_explenation_id: explanation,
              csat_survey_installation_and_training_id: training,
              csat_survey_feedback: feedback,
            });
            if (status) onSent();
          }}
        />
      )}
    </SurveyScreen>
  );
}
