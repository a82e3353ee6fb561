import { pushDestinationOf, type PushNotificationData } from './pushRules';

const HOST = 'chat.test';
const order = { detail: '{"order_no":"SO-1"}', id: '7', store_id: '12' };
const address = (url: string) => ({ to: 'address', url });

const cases: [string, PushNotificationData, unknown][] = [
  ['news', { type: 'news' }, { to: 'news' }],
  ['news, by its other mark', { tipe: 'Zemtak News' }, { to: 'news' }],
  ['news with an order inside', { type: 'news', ...order }, { to: 'news' }],
  ['an order', order, { to: 'order', params: { id: '7', title: 'SO-1' }, storeId: '12' }],
  ['an order that can’t be read', { ...order, detail: '{"order_no"' }, undefined],
  ['an order of null', { ...order, detail: 'null' }, undefined],
  ['a chat', { custom_campaign: '1', mobile: '+62812' }, address('https://chat.test/62812')],
  [
    'a chat with a text',
    { custom_campaign: '1', mobile: '62812', textOrder: 'Kopi & teh' },
    address('https://chat.test/62812?text=Kopi%20%26%20teh'),
  ],
  [
    'a chat with an escaped text',
    { custom_campaign: '1', mobile: '62812', textOrder: 'Kopi%20%26%20teh' },
    address('https://chat.test/62812?text=Kopi%20%26%20teh'),
  ],
  ['a bare link', { custom_campaign: '1', link: 'zemtak.test/promo' }, address('https://zemtak.test/promo')],
  ['a link', { custom_campaign: '1', link: 'https://zemtak.test' }, address('https://zemtak.test')],
  ['an old link', { custom_campaign: '1', link: 'http://zemtak.test' }, address('http://zemtak.test')],
  ['a link outside a campaign', { link: 'zemtak.test' }, undefined],
  ['nothing', {}, undefined],
];

test.each(cases)('a tap on %s', (_name, data, goal) => {
  expect(pushDestinationOf(data, HOST)).toEqual(goal);
});
