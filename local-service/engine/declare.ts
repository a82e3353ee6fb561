import type { ListRules } from './query';
import type { Part } from './settings';
import type { Call, Handler, Row } from './types';

export type TableRules = ListRules & {
  /** Maps each `status` code to its [Indonesian, English] label, returned as `status_desc`. */
  statuses?: Record<string, [string, string]>;
  /** Row filter for lists, applied before the query's own filters. */
  where?: (row: Row, call: Call) => boolean;
  /** Computed fields added to list and detail responses, such as looked-up names and totals. */
  show?: (row: Row, call: Call) => Row;
  /** Turns one stored row into several list rows; replaces `show` in lists. */
  expand?: (row: Row, call: Call) => Row[];
  /** Computed fields added to the detail response only. */
  detail?: (row: Row, call: Call) => Row;
  /** Allowlist of response fields, so that no screen comes to rely on one the real service lacks. */
  fields?: string[];
  /** Validates a request body and maps it to the fields to store. `before` is set on updates. */
  read?: (body: Row, call: Call, before?: Row) => Row;
  /** Side effects that run after a create or update (`saved`) and after a delete (`removed`). */
  saved?: (row: Row, call: Call, before?: Row) => void;
  removed?: (row: Row, call: Call) => void;
  /** Builds the response data of an upload; the default is `[file]`. */
  uploaded?: (file: Row, call: Call) => unknown;
  /** Builds the sheet for PDF and Excel exports. */
  document?: (rows: Row[], call: Call) => Sheet;
  /** Query keys that `where` or `show` handle, and that must not be treated as column filters. */
  ignore?: string[];
  /** Foreign key column: an id in the path, as in "/customerorder/12", filters the list by it. */
  under?: string;
  perPage?: number;
  /** Lets `store_id` in the query list the rows of another of the user's stores. */
  anyStore?: boolean;
  /** The column that the id in the path is matched against; the default is `id`. */
  key?: string;
  /** Allows writes. On by default for `table`, off for `view`. */
  writes?: boolean;
};

export type Sheet = { title: string; columns: string[]; rows: (string | number)[][] };

export type Operation = 'list' | 'one' | 'create' | 'update' | 'remove' | 'sort' | 'upload' | 'document';

export type SettingsRules = {
  /** Runs after a save, with the fields that were sent. */
  saved?: (changed: Row, call: Call) => void;
  show?: (record: Row, call: Call) => Row;
  /** Maps an upload verb to the field that stores the uploaded image's URL. */
  pictures?: Record<string, string>;
};

export type Declaration =
  | { kind: 'table'; path: string; table: string; rules: TableRules }
  | { kind: 'settings'; path: string; part: Part; rules: SettingsRules }
  | { kind: 'alias'; path: string; target: string; operation: Operation }
  | { kind: 'special'; route: string; handler: Handler };

/** CRUD routes for the table that is named like the path. */
export const table = (path: string, rules: TableRules = {}): Declaration =>
  view(path, path.slice(1), { writes: true, ...rules });

/** Exposes an existing table under another path, read-only by default. */
export const view = (path: string, of: string, rules: TableRules = {}): Declaration => ({
  kind: 'table',
  path,
  table: of,
  rules,
});

/** Routes that read and update a part of the store's settings. */
export const settings = (path: string, part: Part, rules: SettingsRules = {}): Declaration => ({
  kind: 'settings',
  path,
  part,
  rules,
});

/** Exposes a single operation of the table at `target` under its own path. */
export const alias = (path: string, target: string, operation: Operation): Declaration => ({
  kind: 'alias',
  path,
  target,
  operation,
});

/** A route with a custom handler, such as "PUT /product/updateordernotes/{id}". */
export const special = (route: string, handler: Handler): Declaration => ({
  kind: 'special',
  route,
  handler,
});
