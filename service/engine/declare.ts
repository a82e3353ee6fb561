import type { ListRules } from './query';
import type { Part } from './settings';
import type { Call, Handler, Row } from './types';

export type TableRules = ListRules & {
  /** The letters of `status` with their words in Indonesian and English, shown as `status_desc`. */
  statuses?: Record<string, [string, string]>;
  /** Narrows a view to some of the rows. */
  where?: (row: Row, call: Call) => boolean;
  /** The row as lists and details show it: names looked up, sums made. */
  show?: (row: Row, call: Call) => Row;
  /** One row as several, in place of `show`. */
  expand?: (row: Row, call: Call) => Row[];
  /** What only the detail shows. */
  detail?: (row: Row, call: Call) => Row;
  /** The only fields that a response holds, so that no screen comes to rely on one the real service lacks. */
  fields?: string[];
  /** The body as it is stored; also the place to refuse it. */
  read?: (body: Row, call: Call, before?: Row) => Row;
  /** What else changes when a row was written or removed. */
  saved?: (row: Row, call: Call, before?: Row) => void;
  removed?: (row: Row, call: Call) => void;
  /** What an upload answers; the row is the one named by `id`, if any. */
  uploaded?: (file: Row, call: Call) => unknown;
  /** The columns and title of the documents made of this table. */
  document?: (rows: Row[], call: Call) => Sheet;
  /** Query keys that steer `where` or `show` and do not name a column. */
  ignore?: string[];
  /** The column that an id in the path of a list names, as in "/customerorder/12". */
  under?: string;
  perPage?: number;
  /** `store_id` in the query lists what another store of the user has. */
  anyStore?: boolean;
  /** The column by which the path names a row. */
  key?: string;
  /** Whether rows can be changed here: always in a table, in a view only when it says so. */
  writes?: boolean;
};

export type Sheet = { title: string; columns: string[]; rows: (string | number)[][] };

export type Operation = 'list' | 'one' | 'create' | 'update' | 'remove' | 'sort' | 'upload' | 'document';

export type SettingsRules = {
  /** Runs after a save, with the fields that came. */
  saved?: (changed: Row, call: Call) => void;
  show?: (record: Row, call: Call) => Row;
  /** The field that takes the address of an uploaded picture, by the verb of the upload. */
  pictures?: Record<string, string>;
};

export type Declaration =
  | { kind: 'table'; path: string; table: string; rules: TableRules }
  | { kind: 'settings'; path: string; part: Part; rules: SettingsRules }
  | { kind: 'alias'; path: string; target: string; operation: Operation }
  | { kind: 'special'; route: string; handler: Handler };

/** A collection of records under a path; the collection has the path's name. */
export const table = (path: string, rules: TableRules = {}): Declaration =>
  view(path, path.slice(1), { writes: true, ...rules });

/** Another path onto a collection, to read it. */
export const view = (path: string, of: string, rules: TableRules = {}): Declaration => ({
  kind: 'table',
  path,
  table: of,
  rules,
});

/** A part of the settings that each store has: named fields, or a record of its own below a name. */
export const settings = (path: string, part: Part, rules: SettingsRules = {}): Declaration => ({
  kind: 'settings',
  path,
  part,
  rules,
});

/** One operation of another path under a name of its own. */
export const alias = (path: string, target: string, operation: Operation): Declaration => ({
  kind: 'alias',
  path,
  target,
  operation,
});

/** A route written out, such as "PUT /product/updateordernotes/{id}". */
export const special = (route: string, handler: Handler): Declaration => ({
  kind: 'special',
  route,
  handler,
});
