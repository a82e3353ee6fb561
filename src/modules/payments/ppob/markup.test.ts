import type { PPOBServiceItem } from '@/actions/ServiceFacade';
import { amountOf, isBelowZero, markupBody, markupOf, priceOf, pricingOf, type PriceMarkup } from './markup';

const item = (more: Partial<PPOBServiceItem>) =>
  ({ harga_modal: 10_000, markup: 0, ...more }) as PPOBServiceItem;
const up: PriceMarkup = { mode: 'nominal', direction: 0, input: 500, active: 1 };

test.each<[number, Partial<PriceMarkup>, number, number]>([
  [10_000, {}, 500, 10_500],
  [25_000, { direction: 1 }, 500, 24_500],
  [25_000, { mode: 'percent', input: 15 }, 3750, 28_750],
  // Fractions of a rupiah are dropped.
  [1999, { mode: 'percent', input: 15 }, 299, 2298],
  [10_000, { active: 0 }, 0, 10_000],
])('a cost of %d with %o', (cost, change, amount, price) => {
  const marking = { ...up, ...change };
  expect(amountOf(cost, marking)).toBe(amount);
  expect(priceOf(cost, marking)).toBe(price);
});

test('a single product starts with its stored markup, several with none', () => {
  const cheaper = item({ markup: '-2000', upselling_status: '1', upselling_type: 'nominal' });
  expect(markupOf([cheaper])).toEqual({ mode: 'nominal', direction: 1, input: 2000, active: 1 });
  const percent = item({ markup: -1000, upselling_type: 'percent', upselling_nominal: '-10' });
  expect(markupOf([percent])).toMatchObject({ direction: 1, input: 10 });
  expect(markupOf([item({ upselling_status: 0 })])).toMatchObject({ direction: 1, active: 0 });
  expect(markupOf([cheaper, cheaper])).toEqual({ ...up, input: undefined });
});

test('several products show their stored prices until an amount is entered', () => {
  const cheaper = item({ harga_jual: '8000', markup: '-2000' });
  const stored = { isBelowCost: true, amount: 2000, price: 8000 };
  const marking = markupOf([cheaper, item({})]);
  expect(pricingOf(cheaper, marking)).toEqual(stored);
  expect(pricingOf(cheaper, { ...marking, input: 0 })).toEqual({
    isBelowCost: false,
    amount: 0,
    price: 10_000,
  });
});

test('no price falls below zero', () => {
  const down: PriceMarkup = { ...up, direction: 1, input: 10_001 };
  expect(isBelowZero([item({})], down)).toBe(true);
  expect(isBelowZero([item({ harga_modal: 0 })], down)).toBe(false);
});

test('the service gets an amount or a percentage, never both', () => {
  const sent = { items: '3,8', marking: 2, marking_amount_type: 1, marking_status: 1, marking_type: 1 };
  expect(markupBody('3,8', up)).toEqual({ ...sent, marking_price: 500 });
  expect(markupBody('3,8', { ...up, mode: 'percent', direction: 1, input: 15 })).toEqual({
    ...sent,
    marking_amount_type: 2,
    marking_type: 2,
    marking_percentage: 15,
  });
  expect(markupBody('3', { ...up, active: 0 })).toMatchObject({ marking_status: 0, marking_price: 0 });
});
