import type { PromotionRecord } from '@/actions/ServiceFacade';
import { percentError, periodOf, targetsOf, withPeriod, type Generation } from './discount';
import { toggleDay, promotionBody, promotionError, promotionOf, quantityError } from './pos/promotion';
import { newItem } from './pos/scopes';
import { salesDiscountBody, salesDiscountOf } from './sales/salesDiscount';
import { voucherBody, voucherOf } from './vouchers/voucher';

const body = (change: object, generation: Generation = 'classic', isNew = true) =>
  promotionBody({ ...promotionOf(), ...change }, '101', { generation, isNew }) as Record<string, unknown>;

const stored = (change: object) =>
  ({
    promo_type_id: 'DQ',
    promo_start_time: '00:00:00',
    promo_end_time: '23:59:00',
    promo_valid_any_day: 0,
    promo_valid_days: 'sun,mon',
    valid_products: [{ id: 12, qty: 2, note: 'kept' }],
    ...change,
  }) as unknown as PromotionRecord;

test('each type of promotion sends its own fields', () => {
  const given = { discount_percent: 10, min_order_amount: 5, valid_for_all_products: 0, promo_buy_qty: 3 };
  expect(body({ ...given, promo_type_id: 'BX' })).not.toHaveProperty('discount_percent');
  expect(body({ ...given, promo_type_id: 'DQ' })).toMatchObject({
    discount_amount: '',
    discount_percent: 10,
  });
  expect(body({ ...given, promo_type_id: 'DQ' })).not.toHaveProperty('promo_buy_qty');
  expect(body({ ...given, promo_type_id: 'DA' })).toMatchObject({
    valid_for_all_products: 1,
    promo_buy_qty: 1,
    min_order_amount: 5,
  });
});

test('a stored promotion is sent back in the format of the classic or the new editor', () => {
  const values = promotionOf(stored({}));
  expect(body(values, 'classic', false)).toMatchObject({
    promo_valid_days: 'mon,sun',
    promo_start_time: '00:00',
    'group-promo_buy_product': [
      { id: 12, note: 'kept', promo_buy_product_id: 12, promo_buy_product_id_qty: 2 },
    ],
  });
  expect(body(values, 'new', false)).toMatchObject({
    promo_start_time: '00:00:00',
    promo_end_time: '23:59:00',
    active24h: 1,
    'group-promo_buy_product': [{ id: 12, qty: 2, note: 'kept' }],
  });
});

test('a product that shared its quantity counts once when it gets its own', () => {
  const shared = promotionOf(stored({ valid_for_all_products: 1, valid_products: [{ id: 12, qty: '' }] }));
  const rows = (change: object) =>
    body({ ...shared, ...change }, 'classic', false)['group-promo_buy_product'];
  expect(rows({})).toMatchObject([{ promo_buy_product_id_qty: '' }]);
  expect(rows({ valid_for_all_products: 0 })).toMatchObject([{ promo_buy_product_id_qty: '1' }]);
});

test('new and edited rows send their quantity as text, unless they share one', () => {
  const values = promotionOf(stored({ valid_brand: [{ id: 4, qty: 2 }] }));
  const latte = newItem({ id: '3|1', name: 'Latte' });
  const change = { valid_products: [latte], valid_brand: [{ ...values.valid_brand[0], qty: '5' }] };
  expect(body({ ...values, ...change, valid_for_all_products: 1 }, 'new', false)).toMatchObject({
    'group-promo_buy_product': [{ name: 'Latte', promo_buy_product_id: '3|1', promo_buy_product_id_qty: '' }],
    'group-promo_buy_brand_id': [{ id: 4, qty: '5', promo_buy_brand_id_qty: '5' }],
  });
});

test('a stored row without a quantity goes back as it came', () => {
  const shown = promotionOf(stored({ valid_brand: [{ id: 4, qty: null }] }));
  expect(body(shown, 'new', false)['group-promo_buy_brand_id']).toEqual([{ id: 4, qty: null }]);
});

test('half a kilo is a quantity, nothing is not', () => {
  const values = promotionOf(stored({ valid_products: [{ id: 12, qty: null }] }));
  const isRefused = (qty?: string) =>
    Boolean(quantityError({ ...values, valid_products: [{ ...values.valid_products[0]!, qty }] }, {}));
  expect([undefined, '0.5', '0'].map(isRefused)).toEqual([false, false, true]);
  const shared = promotionOf();
  expect(quantityError(shared, { promo_buy_qty: '0' })).toBeDefined();
  expect(quantityError({ ...shared, promo_type_id: 'DA' }, { promo_buy_qty: '0' })).toBeUndefined();
});

test.each([
  ['0.50', '0.00', false],
  [0.5, null, false],
  [0.5, 10, true],
  [5, 10, false],
  ['0.00', 0, true],
])(
  'amount %p beside percent %p opens as a percentage: %p',
  (discount_amount, discount_percent, isPercentage) => {
    const record = stored({ discount_amount, discount_percent });
    expect(promotionOf(record)).toMatchObject({ isPercentage });
    expect(salesDiscountOf(record)).toMatchObject({ isPercentage });
  },
);

test('amounts that were not typed are sent as the text "0"', () => {
  const untyped = { discount_amount: '0', discount_percent: '0', min_order_amount: '0' };
  expect(salesDiscountBody(salesDiscountOf())).toMatchObject(untyped);
  expect(voucherBody(voucherOf(), '101')).toMatchObject({ ...untyped, max_discount_amount: '0' });
});

test('half a dollar beside a left-over percentage is saved as an amount', () => {
  const edited = salesDiscountOf(stored({ discount_amount: 5, discount_percent: 10 }));
  const sent = salesDiscountBody({ ...edited, discount_amount: 0.5 });
  expect(salesDiscountOf(stored(sent))).toMatchObject({ isPercentage: false, discount_amount: 0.5 });
});

test.each([
  ['classic', false, '00:00', '23:59'],
  ['new', true, '15:00', '17:00'],
  ['new', false, '00:00:00', '23:59:00'],
] as const)('all day in the %s editor (create: %p) sends %s to %s', (generation, isNew, start, end) => {
  const values = promotionOf(stored({ promo_start_time: '15:00:00', promo_end_time: '17:00:00' }));
  expect(body({ ...values, valid_24hours: true }, generation, isNew)).toMatchObject({
    promo_start_time: start,
    promo_end_time: end,
  });
});

test('the days of a promotion', () => {
  const none = toggleDay({ isAnyDay: true, days: ['mon'] });
  expect(none).toEqual({ isAnyDay: false, days: [] });
  expect(toggleDay({ isAnyDay: true, days: ['mon', 'sun'] }, 'mon')).toEqual({
    isAnyDay: false,
    days: ['sun'],
  });
  // As merged with a colleague's change.
  expect(body({ isAnyDay: false, days: ['mon', 'fri', 'wed'] })).toMatchObject({
    promo_valid_any_day: 0,
    promo_valid_days: 'mon,wed,fri',
  });
  const resting = { ...promotionOf(), ...none, title: 'Happy hour' };
  expect(promotionError(resting, { generation: 'classic', isNew: false })).toBeUndefined();
  expect(promotionError(resting, { generation: 'new', isNew: false })).toBeDefined();
});

test('a promotion needs a title', () => {
  const isRefused = (title: string) =>
    Boolean(promotionError({ ...promotionOf(), title }, { generation: 'new', isNew: true }));
  expect(['', ' ', 'Happy hour'].map(isRefused)).toEqual([true, true, false]);
});

test.each([
  ['a later start takes the end along', { active_date: '2031-01-15' }, ['2031-01-15', '2031-01-15']],
  ['other dates stay', { active_date: '2030-12-31' }, ['2030-12-31', '2031-01-10']],
])('the period of a promotion: %s', (_name, change, [active_date, expiry_date]) => {
  const period = { active_date: '2031-01-01', no_expiry: 0, expiry_date: '2031-01-10' };
  expect(withPeriod(period, change)).toEqual({ active_date, no_expiry: 0, expiry_date });
});

test('an endless promotion that is yet to start can be given an end', () => {
  const stored = periodOf({ active_date: '2999-01-15', no_expiry: 1, expiry_date: null });
  expect(withPeriod(stored, { no_expiry: 0 })).toMatchObject({ expiry_date: '2999-01-15' });
});

test('a voucher leaves out what its switches rule out', () => {
  const voucher = { ...voucherOf(), valid_products: [{ id: 5, name: 'Latte' }], usage_limit: 7 };
  expect(voucherBody(voucher, '101')).toMatchObject({
    valid_products: null,
    usage_limit: null,
    no_expiry: 1,
  });
  expect(voucherBody({ ...voucher, valid_for_all_products: 0, no_usage_limit: 0 }, '101')).toMatchObject({
    valid_products: '5',
    valid_product_groups: '',
    usage_limit: 7,
  });
});

test('percentages from 101 are rejected; the target defaults to the current store', () => {
  const isRefused = (discount_percent: number) => Boolean(percentError({ discount_percent }));
  expect([100, 100.9, 101].map(isRefused)).toEqual([false, false, true]);
  expect(targetsOf([], { store_id: 101 })).toBe('101');
});
