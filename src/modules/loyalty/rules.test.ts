import { rewardBody, rewardError, rewardOf, rulesError, rulesOf } from './rules';

test.each([
  ['half a dollar', { discount_amount: '0.50', discount_rate: '0' }, [0.5, 0]],
  ['a percentage beside a leftover', { discount_amount: '0.50', discount_rate: '5' }, [0, 5]],
  ['an amount beside a leftover', { discount_amount: '5.00', discount_rate: '10' }, [5, 0]],
])('a reward of %s goes back as one kind of discount', (_name, stored, [discount_amount, discount_rate]) => {
  const reward = rewardOf({ id: 1, redeemed_points: 10, ...stored });
  expect(rewardBody('D', reward)).toMatchObject({ discount_amount, discount_rate });
});

const all = { valid_all_customer_types: 1 };

test.each([
  ['nobody', {}, true],
  ['one type', { valid_customer_types: [{ id: 3, name: 'Reseller' }] }, false],
  ['everybody', all, false],
  ['nobody, while points are off', { with_lpoint: 0 }, false],
  ['an amount for no points', { ...all, lpoint_redeem_amount: '10000', lpoint_redeem_point: 0 }, true],
  ['an amount for a point', { ...all, lpoint_redeem_amount: '10000', lpoint_redeem_point: 1 }, false],
] as const)('rules for %s', (_name, change, isRefused) => {
  const rules = rulesOf({ with_lpoint: 1, valid_all_customer_types: 0, ...change } as object);
  expect(Boolean(rulesError(rules, true))).toBe(isRefused);
});

test('a reward costs points, has a product or a discount, and no discount reaches 101 %', () => {
  expect(rewardError('D', rewardOf())).toBeDefined();
  const reward = rewardOf({ redeemed_points: 10 });
  expect(rewardError('D', reward)).toBeDefined();
  expect(rewardError('D', { ...reward, discount_amount: 0.5 })).toBeUndefined();
  expect(rewardError('P', reward)).toBeDefined();
  expect(rewardError('P', { ...reward, product: { id: 4, name: 'Latte' } })).toBeUndefined();
  const refused = [100.9, 101].filter((discount_rate) =>
    rewardError('D', { ...reward, isPercentage: true, discount_rate }),
  );
  expect(refused).toEqual([101]);
});
