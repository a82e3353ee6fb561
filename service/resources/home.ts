import { ok } from '../engine/answers';
import { special, table } from '../engine/declare';
import type { Call, Row } from '../engine/types';
import { captchaScript } from '../pages/captcha';
import { newsPage } from '../pages/news';
import { outsidePage } from '../pages/outside';
import { reportFile, reportsPage } from '../pages/reports';

/** Keeps an answer and makes the survey not due. */
const answered = (flag: string) => (call: Call) => {
  call.settings[flag] = typeof call.settings[flag] === 'number' ? 0 : false;
  return ok(call.db.insert('surveyanswer', { ...call.body, survey: flag }, call.store));
};

const newsItem = (call: Call) => (item: Row) => {
  const { en, text: _text, ...own } = item;
  return call.language === 'id' ? own : { ...own, ...en, text: undefined };
};

export const home = [
  table('/campaign'),
  special('POST /campaign/track', (call) => {
    const campaign = call.db.find('campaign', call.body.campaign_id, call.store);
    if (campaign && Number(call.body.dont_show_again) === 1) campaign.status = 'C';
    return ok({});
  }),

  special('GET /csat/cek-survey', ({ settings }) =>
    ok({
      csat_survey: settings.csat_survey,
      csat_survey_billing_item_id: settings.csat_survey_billing_item_id,
    }),
  ),
  table('/csat/list-explanation'),
  table('/csat/list-installation-and-training'),
  special('POST /csat/store-survey', answered('csat_survey')),

  special('GET /modal/customer-care-experiences/check', ({ settings }) =>
    ok({}, { status_available_submission: settings.net_promoter_due }),
  ),
  special('GET /modal/customer-care-experiences/get-questions', (call) => {
    const questions = [
      call.say('Seberapa cepat kami membantu Anda?', 'How quickly did we help you?'),
      call.say('Seberapa puas Anda dengan layanan kami?', 'How happy are you with our service?'),
    ];
    const faces = call.rows('csat/list-explanation');
    return ok(
      questions.map((question, index) => ({
        id: index + 1,
        question,
        data: faces.map((face) => ({ ...face, sub_question_id: index * 10 + face.id })),
      })),
    );
  }),
  special('POST /modal/customer-care-experiences/submit', answered('net_promoter_due')),

  special('GET /surveysatisfaction_check', ({ settings }) =>
    ok({ can_take_survey: settings.satisfaction_due }),
  ),
  special('POST /surveysatisfaction_tracking', answered('satisfaction_due')),
  special('GET /csi/question', ({ settings }) => ok({ csi_status: settings.csi_status })),
  special('POST /csi/question', answered('csi_status')),

  special('GET /whatsnew/data.json', (call) => ok(call.rows('news').map(newsItem(call)))),
  special('GET /whatsnewlist', (call) => ok(call.rows('news').map(newsItem(call)))),
  special('GET /whatsnew-mobile', newsPage),
  special('GET /outside/{id}', outsidePage),
  special('GET /reports-mobile', reportsPage),
  special('GET /reports-tenant-mobile', reportsPage),
  special('GET /reportfile/{id}', reportFile),
  special('GET /recaptcha/api.js', captchaScript),
];
