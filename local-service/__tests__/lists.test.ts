import { filterRows, pageOf, sortRows } from '../engine/query';

const rows = [
  { id: 1, name: 'Kopi Gayo', price: 9000, date: '2026-03-01 08:00:00', status: 'A', flag: 0 },
  { id: 2, name: 'Teh Melati', price: 12000, date: '2026-03-05 23:30:00', status: 'P', flag: 1 },
  { id: 3, name: 'kopi Toraja', price: 100000, date: '2026-03-09 10:00:00', status: 'A', flag: 1 },
];
const rules = { search: ['name'], date: 'date', sort: '-id' };

const ids = (query: Record<string, string>) =>
  sortRows(filterRows(rows, query, rules), query, rules).map((row) => row.id);

test.each<[string, Record<string, string>, number[]]>([
  ['nothing asked keeps the own order', {}, [3, 2, 1]],
  ['free search without regard to case', { search: 'KOPI' }, [3, 1]],
  ['a condition without a number', { search_column: 'status', search_text: 'A' }, [3, 1]],
  [
    'several conditions, with gaps between',
    {
      'search_column[1]': 'flag',
      'search_text[1]': '1',
      'search_column[4]': 'price',
      'search_operator[4]': '<',
      'search_text[4]': '50000',
    },
    [2],
  ],
  ['0 is a value', { search_column: 'flag', search_text: '0' }, [1]],
  [
    'a missing value asks for nothing',
    { search_column: 'status', search_operator: '=', search_text: 'null' },
    [3, 2, 1],
  ],
  [
    'a day as the end includes its hours',
    { search_column: 'date', search_operator: '<=', search_text: '2026-03-05' },
    [2, 1],
  ],
  [
    'a range of days',
    { search_column: 'date', search_operator: 'range', search_text: '2026-03-02,2026-03-05' },
    [2],
  ],
  ['a period', { start_date: '2026-03-05', end_date: '2026-03-09' }, [3, 2]],
  ['a column by its name', { status: 'P' }, [2]],
  ['numbers are sorted as numbers', { sort_column: 'price', sort_type: 'desc' }, [3, 2, 1]],
  [
    'unknown columns change nothing',
    { search_column: 'colour', search_text: 'red', sort_column: 'colour' },
    [3, 2, 1],
  ],
])('%s', (_about, query, expected) => expect(ids(query)).toEqual(expected));

test('pages report their paging metadata', () => {
  const { part, meta } = pageOf(rows, { page: '2', per_page: '2' });
  expect(part).toEqual([rows[2]]);
  expect(meta).toMatchObject({ current_page: 2, last_page: 2, total: 3 });
});
