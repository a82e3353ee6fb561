/*
 * Pins down three rules of the deposit code: the fixed condition indexes of the filter query, the
 * check of its ranges, and the split of days into months and a rest.
 */
import { filterQuery, rangeErrors, usualFilter } from './filter';
import { monthsText } from './programme';

/**
 * Reduces a query to its columns and their indexes: search_column[3] with show_in_pos becomes "3
 * show_in_pos".
 */
const conditions = (change: object) =>
  Object.entries(filterQuery({ ...usualFilter, ...change }))
    .filter(([key]) => key.startsWith('search_column'))
    .map(([key, column]) => `${key.replace(/\D/g, '')} ${String(column)}`);

test.each([
  ['no filter', {}, ['3 show_in_pos', '4 is_active']],
  ['never expiring', { no_expiry: 1, maxUpToDays: 9 }, ['0 no_expiry', '3 show_in_pos', '4 is_active']],
  [
    'only a longest validity',
    { maxUpToDays: 90 },
    ['0 no_expiry', '1 up_to_days', '2 up_to_days', '3 show_in_pos', '4 is_active'],
  ],
  [
    'a price',
    { minPayAmount: 1, maxPayAmount: 2 },
    ['3 show_in_pos', '4 is_active', '5 payable_amount', '6 payable_amount'],
  ],
])('each condition of the deposit filter keeps its index: %s', (_case, change, expected) => {
  expect(conditions(change)).toEqual(expected);
});

test('a range needs an upper bound that is not below the lower one', () => {
  // The round trip through JSON drops keys that hold undefined, so only the ranges with an error
  // are left.
  const errors = (change: object) =>
    Object.keys(JSON.parse(JSON.stringify(rangeErrors({ ...usualFilter, ...change }))));
  expect(errors({ minPayAmount: 50000 })).toEqual(['amount']);
  expect(errors({ minPayAmount: 200000, maxPayAmount: 100000 })).toEqual(['amount']);
  expect(errors({ minUpToDays: 5, maxUpToDays: 2 })).toEqual(['days']);
  expect(errors({ minUpToDays: 5, maxUpToDays: 2, no_expiry: 1 })).toEqual([]);
});

// Only digits and blanks are compared, so the words may vary with the language. Both blanks around
// the removed word stay, hence "1  15".
test('formats days as months and days', () => {
  expect(
    [29, 30, 45, 60].map((days) =>
      monthsText(days)
        .replace(/[^\d ]/g, '')
        .trim(),
    ),
  ).toEqual(['', '1', '1  15', '2']);
});
