/*
 * Filters, sorts and pages rows in memory according to the query parameters. filterRows turns the
 * parameters into tests that a row must all pass, sortRows orders a copy by the requested or
 * default columns, and pageOf cuts out one page with its counts. Search operators and sorting
 * share `compare`, so both treat numbers and text alike. A column named by the query that no row
 * has is ignored and does not empty the list.
 */
import type { Row } from './types';

type Query = Record<string, string>;
type Condition = { column: string; operator: string; text: string };

/**
 * Parameters with a meaning of their own. filterRows may treat any other name as a column to
 * filter by.
 */
const RESERVED = /^(search|sort)_?|^(page|per_page|start_date|end_date|from|to|filter_type)$/;

/** Parses `search_column=a&search_text=b` and the indexed form, `search_column[0]=…`. */
function conditions(query: Query): Condition[] {
  const found: Condition[] = [];
  for (const [key, column] of Object.entries(query)) {
    if (!key.startsWith('search_column') || !column) continue;
    // The suffix ties the keys together: `search_column[0]` goes with `search_text[0]` and
    // `search_operator[0]`, and the plain form has an empty suffix.
    const index = key.slice('search_column'.length);
    const text = query[`search_text${index}`];
    // The app sends a missing value as the string "null".
    if (text !== undefined && text !== '' && text !== 'null')
      found.push({ column, operator: query[`search_operator${index}`] ?? '', text });
  }
  return found;
}

const letters = new Intl.Collator('id', { sensitivity: 'base', numeric: true });

/**
 * Compares by value if both sides read as numbers, so "9" comes before "10"; otherwise as text,
 * ignoring case and accents. Null and missing values count as empty text.
 */
const compare = (left: unknown, right: unknown): number => {
  if (typeof left === 'number' && typeof right === 'number') return left - right;
  const a = String(left ?? '');
  const b = String(right ?? '');
  const numbers = a !== '' && b !== '' && !Number.isNaN(Number(a)) && !Number.isNaN(Number(b));
  return numbers ? Number(a) - Number(b) : letters.compare(a, b);
};

const includes = (value: unknown, text: string) =>
  String(value ?? '')
    .toLowerCase()
    .includes(text.toLowerCase());

function meets(row: Row, { column, operator, text }: Condition): boolean {
  const value = row[column];
  switch (operator.toLowerCase()) {
    case '=':
      // For a numeric value, a comma makes the text a list: "5,6" accepts 5 and 6.
      return text.includes(',') && typeof value === 'number'
        ? text.split(',').includes(String(value))
        : compare(value, text) === 0;
    case '!=':
    case '<>':
      return compare(value, text) !== 0;
    case 'range':
    case 'between': {
      // A single bound serves as both ends: "5" means 5 to 5, and "5,9" means 5 to 9 with both
      // ends included.
      const [low = '', high = low] = text.split(',');
      return (
        meets(row, { column, operator: '>=', text: low }) &&
        meets(row, { column, operator: '<=', text: high })
      );
    }
    case '>':
      return compare(value, text) > 0;
    case '<':
      return compare(value, text) < 0;
    case '>=':
      return compare(value, text) >= 0;
    case '<=':
      // An upper bound without a time includes that whole day.
      return compare(typeof value === 'string' ? value.slice(0, text.length) : value, text) <= 0;
    default:
      // Numbers and id columns must equal one of the comma-separated values, so 1 does not match
      // "12". Other values only need to contain the text, with any % signs removed.
      return typeof value === 'number' || column.endsWith('_id') || column === 'id'
        ? text.split(',').includes(String(value))
        : includes(value, text.replaceAll('%', ''));
  }
}

export type ListRules = {
  /** The columns matched by the `search` query parameter; the default is `name`. */
  search?: string[];
  /** The column filtered by the query's date range. */
  date?: string;
  /** The default sort column; a leading "-" means descending, as in "-date". */
  sort?: string;
};

export function filterRows(rows: Row[], query: Query, rules: ListRules = {}): Row[] {
  const tests: ((row: Row) => boolean)[] = conditions(query).map((condition) => {
    const known = rows.some((row) => condition.column in row);
    return (row: Row) => !known || meets(row, condition);
  });
  const text = query.search?.trim();
  if (text) tests.push((row) => (rules.search ?? ['name']).some((column) => includes(row[column], text)));
  for (const [key, value] of Object.entries(query)) {
    // Any other parameter filters by equality if some row has a plain value in that column:
    // `status=1,2` keeps the rows whose status is 1 or 2.
    if (value === '' || RESERVED.test(key) || !rows.some((row) => key in row && typeof row[key] !== 'object'))
      continue;
    const wanted = value.split(',');
    tests.push((row) => wanted.includes(String(row[key])));
  }
  const { date } = rules;
  if (date) {
    const from = query.start_date ?? query.from;
    const to = query.end_date ?? query.to;
    // Bounds are compared as strings, which works for dates written year first. The end is cut to
    // ten characters on both sides, so "2024-05-31 14:20" still falls within an end date of
    // 2024-05-31.
    if (from) tests.push((row) => String(row[date]) >= from);
    if (to) tests.push((row) => String(row[date]).slice(0, 10) <= to.slice(0, 10));
  }
  return tests.length ? rows.filter((row) => tests.every((test) => test(row))) : rows;
}

/** Returns [column, descending] pairs. Unknown columns are ignored, falling back to the default sort. */
function orders(rows: Row[], query: Query, { sort }: ListRules): [string, boolean][] {
  const has = (column: string) => rows.some((row) => column in row);
  // A formatted field, such as `freturn_date`, sorts by its raw field.
  const plain = (column: string) => (has(column) ? column : column.replace(/^f/, ''));
  const wanted = Object.keys(query)
    .filter((key) => key.startsWith('sort_column') && query[key])
    .map((key): [string, boolean] => [
      plain(query[key]!),
      query[`sort_type${key.slice('sort_column'.length)}`]?.toLowerCase() === 'desc',
    ]);
  const own: [string, boolean][] = sort ? [[sort.replace('-', ''), sort.startsWith('-')]] : [];
  const known = ([column]: [string, boolean]) => has(column);
  return wanted.some(known) ? wanted.filter(known) : own.filter(known);
}

export function sortRows(rows: Row[], query: Query, rules: ListRules = {}): Row[] {
  const known = orders(rows, query, rules);
  if (!known.length) return rows;
  // Array sort works in place, so it gets a copy. filterRows can return its input array itself,
  // and sorting that would reorder the caller's data.
  return [...rows].sort((a, b) => {
    // A later column decides only when all earlier ones tie.
    for (const [column, down] of known) {
      const order = compare(a[column], b[column]);
      if (order) return down ? -order : order;
    }
    return 0;
  });
}

export function pageOf(rows: Row[], query: Query, size = 15) {
  // A missing, zero or non-numeric `per_page` falls back to `size`, and a negative one becomes 1.
  const perPage = Math.max(1, Number(query.per_page) || size);
  const last = Math.max(1, Math.ceil(rows.length / perPage));
  const current = Math.max(1, Number(query.page) || 1);
  // With 32 rows and 15 per page, page 3 is the last and holds indexes 30 and 31. A page past the
  // end gives an empty part.
  const part = rows.slice((current - 1) * perPage, current * perPage);
  const meta = {
    current_page: current,
    last_page: last,
    per_page: perPage,
    total: rows.length,
    ftotal: rows.length.toLocaleString('en-US'),
    count: part.length,
  };
  return { part, meta };
}
