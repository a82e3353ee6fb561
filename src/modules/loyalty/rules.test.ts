import { rewardBody, rewardOf } from './rules';

test.each([
  ['half a dollar', { discount_amount: '0.50', discount_rate: '0' }, [0.5, 0]],
  ['a percentage beside a leftover', { discount_amount: '0.50', discount_rate: '5' }, [0, 5]],
])('a reward of %s goes back as one kind of discount', (_name, stored, [discount_amount, discount_rate]) => {
  const reward = rewardOf({ id: 1, redeemed_points: 10, ...stored });
  expect(rewardBody('D', reward)).toMatchObject({ discount_amount, discount_rate });
});
