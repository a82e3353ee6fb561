import type { PromotionRecord } from '@/actions/ServiceFacade';
import { percentFault, targetsOf } from './discount';
import { pressDay, promotionBody, promotionFault, promotionOf, type Generation } from './pos/promotion';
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

test('a stored promotion goes back as the editor of its generation sends it', () => {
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
  expect(rows({ valid_for_all_products: 0 })).toMatchObject([{ promo_buy_product_id_qty: 1 }]);
});

test('the days of a promotion', () => {
  const none = pressDay({ isAnyDay: true, days: ['mon'] });
  expect(none).toEqual({ isAnyDay: false, days: [] });
  expect(pressDay({ isAnyDay: true, days: ['mon', 'sun'] }, 'mon')).toEqual({
    isAnyDay: false,
    days: ['sun'],
  });
  const resting = { ...promotionOf(), ...none };
  expect(promotionFault(resting, { generation: 'classic', isNew: false })).toBeUndefined();
  expect(promotionFault(resting, { generation: 'new', isNew: false })).toBeDefined();
});

test('a voucher leaves out what its switches rule out', () => {
  const voucher = { ...voucherOf(), valid_products: [{ id: 5, name: 'Latte' }], usage_limit: '7' };
  expect(voucherBody(voucher, '101')).toMatchObject({
    valid_products: null,
    usage_limit: null,
    no_expiry: 1,
  });
  expect(voucherBody({ ...voucher, valid_for_all_products: 0, no_usage_limit: 0 }, '101')).toMatchObject({
    valid_products: '5',
    valid_product_groups: '',
    usage_limit: '7',
  });
});

test('only whole percents above a hundred are refused; without a store the open one is meant', () => {
  const isRefused = (discount_percent: number) => Boolean(percentFault({ discount_percent }));
  expect([100.9, 101].map(isRefused)).toEqual([false, true]);
  expect(targetsOf([], { store_id: 101 })).toBe('101');
});
