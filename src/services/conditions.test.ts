import { conditions, periodConditions } from './conditions';

const days = { startDate: '2026-01-01', endDate: '2026-01-31' };

test('several conditions are numbered from 0, and a single one is not', () => {
  const all = (shop?: number, period?: typeof days) =>
    conditions([...periodConditions('date', period), ['shop_id', shop], ['status', undefined, '=']]);
  expect(all()).toEqual({});
  expect(all(0)).toEqual({ search_column: 'shop_id', search_text: '0' });
  expect(all(77, days)).toEqual({
    'search_column[0]': 'date',
    'search_operator[0]': '>=',
    'search_text[0]': '2026-01-01',
    'search_column[1]': 'date',
    'search_operator[1]': '<=',
    'search_text[1]': '2026-01-31',
    'search_column[2]': 'shop_id',
    'search_text[2]': '77',
  });
});
