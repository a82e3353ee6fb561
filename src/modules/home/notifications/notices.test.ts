import { filterNotices, mergeNotices, type NoticeFilter } from './notices';

const group = (tipe: string, items: object[], count = items.length) => ({
  tipe,
  count,
  items: items.map((details, index) => ({ id: `${tipe} ${index}`, tipe, details })),
});
const changed = (day: string) => ({ fmodified_time: `${day} 09:00:00`, photo_xs: `${day}.png` });

const notices = mergeNotices([
  group('posted_received_stock_in', [{ date_time_posting: '2026-03-02 10:00:00' }]),
  group('pending_received_stock_in', [
    { date_time_posting: '', date_time_received: '2026-03-03 10:00:00' },
    { date_time_posting: '2026-03-01 10:00:00', date_time_received: '2026-03-09 10:00:00' },
  ]),
  group('running_low_product_stock', [changed('28-Feb-2026'), {}, changed('01-Mar-2026')], 12),
  group('runs_out_product_stock', [changed('01-Jan-2026')]),
  group('running_low_product_variant_stock', [changed('01-Jan-2026')]),
  group('runs_out_product_variant_stock', [changed('01-Jan-2026')]),
  group('staff_inventory', [{}]),
  group('expired_stock', [{}]),
  group('customer', [{}]),
  group('openorder', [{}]),
  group('birthday', [{}]),
]);

test.each<[NoticeFilter, (string | number)[]]>([
  [
    'all',
    [
      'openorder 0',
      'customer 0',
      'expired_stock 0',
      1,
      2,
      3,
      4,
      'pending_received_stock_in 0',
      'posted_received_stock_in 0',
      'pending_received_stock_in 1',
    ],
  ],
  ['product', [3, 4]],
  ['variant', [1, 2]],
  ['staff_inventory', ['staff_inventory 0']],
  ['lowProd', ['running_low_product_stock 2', 'running_low_product_stock 0', 'running_low_product_stock 1']],
  ['outVariantProd', ['runs_out_product_variant_stock 0']],
])('the list "%s"', (filter, ids) => expect(filterNotices(notices, filter).map(({ id }) => id)).toEqual(ids));

test('a summary shows the count from the response, and a group with count 0 adds no rows', () => {
  expect(notices.find(({ id }) => id === 4)).toMatchObject({
    message: expect.stringMatching(/^12 /),
    details: { photo_xs: '28-Feb-2026.png' },
  });
  expect(mergeNotices([group('runs_out_product_stock', [{}], 0), { tipe: 'customer', count: 3 }])).toEqual(
    [],
  );
});
