import type { CsatSurveyOption, NetPromotorQuestion } from '@/state/records';
import { ok } from '../engine/responses';
import { special } from '../engine/declare';
import type { Call } from '../engine/types';

/** Stores the survey response and clears the survey's due flag. */
const answered = (flag: string) => (call: Call) => {
  call.settings[flag] = typeof call.settings[flag] === 'number' ? 0 : false;
  return ok(call.db.insert('surveyanswer', { ...call.body, survey: flag }, call.store));
};

const explanations = ({ say }: Call): CsatSurveyOption[] => [
  {
    id: 1,
    emoji_name: 'emoji-crying',
    name: say('Membingungkan', 'Confusing'),
    description: say('Saya belum paham sama sekali', 'I did not understand it at all'),
  },
  {
    id: 2,
    emoji_name: 'emoji-meh',
    name: say('Cukup', 'Fair'),
    description: say('Sebagian masih perlu dijelaskan', 'Some of it is still unclear'),
  },
  {
    id: 3,
    emoji_name: 'emoji-happy',
    name: say('Jelas', 'Clear'),
    description: say('Saya bisa langsung memakainya', 'I could start using it right away'),
  },
  {
    id: 4,
    emoji_name: 'emoji-amaze',
    name: say('Sangat jelas', 'Very clear'),
    description: say('Tidak ada yang perlu ditanyakan lagi', 'There was nothing left to ask'),
  },
];

const trainings = ({ say }: Call): CsatSurveyOption[] => [
  { id: 11, rate: 1, name: say('Kurang', 'Poor'), description: say('Perlu diulang', 'Needs a second visit') },
  { id: 12, rate: 2, name: say('Cukup', 'Fair'), description: say('Terlalu cepat', 'It went too fast') },
  { id: 13, rate: 3, name: say('Baik', 'Good'), description: say('Sesuai harapan', 'As I expected') },
  {
    id: 14,
    rate: 4,
    name: say('Sangat baik', 'Excellent'),
    description: say('Melebihi harapan', 'Better than I expected'),
  },
];

function questions({ say }: Call): NetPromotorQuestion[] {
  const faces = [
    ['emoji-crying', 'Mengecewakan', 'Disappointing'],
    ['emoji-meh', 'Biasa saja', 'So-so'],
    ['emoji-happy', 'Baik', 'Good'],
    ['emoji-angel', 'Sangat baik', 'Very good'],
    ['emoji-heart-eyes', 'Luar biasa', 'Outstanding'],
  ] as const;
  return [
    say('Seberapa cepat kami membantu Anda?', 'How quickly did we help you?'),
    say(
      'Seberapa besar kemungkinan Anda merekomendasikan kami?',
      'How likely are you to recommend us to others?',
    ),
  ].map((title, page) => ({
    title,
    data: faces.map(([emoji_name, indonesian, english], index) => ({
      sub_question_id: (page + 1) * 10 + index + 1,
      emoji_name,
      name: say(indonesian, english),
      description: '',
    })),
  }));
}

export const surveys = [
  special('GET /csat/cek-survey', ({ settings }) =>
    ok({
      csat_survey: settings.csat_survey,
      csat_survey_billing_item_id: settings.csat_survey_billing_item_id,
    }),
  ),
  special('GET /csat/list-explanation', (call) => ok(explanations(call))),
  special('GET /csat/list-installation-and-training', (call) => ok(trainings(call))),
  special('POST /csat/store-survey', answered('csat_survey')),

  special('GET /modal/customer-care-experiences/check', ({ settings }) =>
    ok({}, { status_available_submission: settings.net_promoter_due }),
  ),
  special('GET /modal/customer-care-experiences/get-questions', (call) => ok(questions(call))),
  special('POST /modal/customer-care-experiences/submit', answered('net_promoter_due')),

  special('GET /surveysatisfaction_check', ({ settings }) =>
    ok({ can_take_survey: settings.satisfaction_due }),
  ),
  special('POST /surveysatisfaction_tracking', answered('satisfaction_due')),
  special('GET /csi/question', ({ settings }) => ok({ csi_status: settings.csi_status })),
  special('POST /csi/question', answered('csi_status')),
];
