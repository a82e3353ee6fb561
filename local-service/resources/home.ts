import { ok } from '../engine/responses';
import { special, table } from '../engine/declare';
import type { Call, Row } from '../engine/types';
import { captchaScript } from '../pages/captcha';
import { newsPage } from '../pages/news';
import { outsidePage } from '../pages/outside';
import { reportFile, reportsPage } from '../pages/reports';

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

  special('GET /whatsnew/data.json', (call) => ok(call.rows('news').map(newsItem(call)))),
  special('GET /whatsnewlist', (call) => ok(call.rows('news').map(newsItem(call)))),
  special('GET /whatsnew-mobile', newsPage),
  special('GET /outside/{id}', outsidePage),
  special('GET /reports-mobile', reportsPage),
  special('GET /reports-tenant-mobile', reportsPage),
  special('GET /reportfile/{id}', reportFile),
  special('GET /recaptcha/api.js', captchaScript),
];
