import { useSelector } from 'react-redux';
import type { RootState } from '@/actions/ServiceFacade';
import { PromotorSurvey } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SurveyScreen } from './SurveyScreen';

/** How likely the merchant is to recommend the service. */
export function NetPromotor() {
  const questions = useSelector((state: RootState) => state.auth.netpromotor?.surveys?.question);
  return (
    <SurveyScreen>
      {(steps) => <PromotorSurvey questions={questions} askComment={language.csatAskRate3} {...steps} />}
    </SurveyScreen>
  );
}
