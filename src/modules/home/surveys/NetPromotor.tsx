import { PromotorSurvey } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useAppSelector } from '@/state/hooks';
import { SurveyScreen } from './SurveyScreen';

/** Net Promoter Score survey. */
export function NetPromotor() {
  const questions = useAppSelector((state) => state.auth.netpromotor?.surveys?.question);
  return (
    <SurveyScreen>
      {(steps) => <PromotorSurvey questions={questions} askComment={language.csatAskRate3} {...steps} />}
    </SurveyScreen>
  );
}
