import { load, write } from '@/services/factories';
import type { CsatSurveyOption, Id, NetPromotorQuestion } from '@/state/records';
import { setCSATSurvey, setCSATSurveys, setNetPromotorSurvey, setNetPromotorSurveys } from '@/state/setters';

type SatisfactionAnswers = {
  billing_item_id?: Id;
  csat_survey_explenation_id?: Id;
  csat_survey_installation_and_training_id?: Id;
  csat_survey_feedback: string | null;
};
type PromotorAnswers = { sub_question_id: Id[]; feedback: string | null };
type SatisfactionCheck = { csat_survey: boolean; csat_survey_billing_item_id?: Id };
type PromotorCheck = { status_available_submission: boolean };

export const GET_CSAT_SURVEY_EXPLANATION_ACTION = load<CsatSurveyOption[]>(
  'CSAT_LIST_EXPLANATION',
  (data) => setCSATSurveys({ key: 'explanation', data }),
  { fail: 'both', ifMissing: [] },
);

export const GET_CSAT_SURVEY_TRAINING_ACTION = load<CsatSurveyOption[]>(
  'CSAT_LIST_TRAINING',
  (data) => setCSATSurveys({ key: 'training', data }),
  { fail: 'both', ifMissing: [] },
);

export const GET_CSAT_CHECK_SURVEY_ACTION = load<SatisfactionCheck>('CSAT_CHECK_SURVEY', setCSATSurvey, {
  fail: 'both',
  after: () => {
    void GET_CSAT_SURVEY_EXPLANATION_ACTION();
    void GET_CSAT_SURVEY_TRAINING_ACTION();
  },
  ifMissing: { csat_survey: false },
});

export const POST_STORE_CAST_ACTION = write<unknown, SatisfactionAnswers>('POST', 'CSAT_STORE_SURVEY', {
  overlay: false,
  after: () => GET_CSAT_CHECK_SURVEY_ACTION(),
});

export const GET_NETPROMOTOR_SURVEY_QUESTION_ACTION = load<NetPromotorQuestion[]>(
  'NET_PROMOTOR_SCORE_LIST_QUESTION',
  (data) => setNetPromotorSurveys({ key: 'question', data }),
  { fail: 'both', ifMissing: [] },
);

export const GET_NETPROMOTOR_CHECK_SURVEY_ACTION = load<PromotorCheck>(
  'NET_PROMOTOR_SCORE_CHECK',
  setNetPromotorSurvey,
  {
    fail: 'both',
    // The flag stands beside `data`, not in it.
    pick: (body) => body as unknown as PromotorCheck,
    after: () => void GET_NETPROMOTOR_SURVEY_QUESTION_ACTION(),
  },
);

export const POST_STORE_NET_PROMOTOR_ACTION = write<unknown, PromotorAnswers>(
  'POST',
  'NET_PROMOTOR_SCORE_STORE',
  {
    overlay: false,
    after: () => GET_NETPROMOTOR_CHECK_SURVEY_ACTION(),
  },
);
