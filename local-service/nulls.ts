import { refuse } from './engine/responses';
import type { Row, ServiceResponse } from './engine/types';

/**
 * What a GET response can be told to set to null: nested lists and objects, optional strings (including
 * photos and the names of linked records), or `data` itself. A list then answers with a 404, as the real service does
 * where there are no rows.
 */
export const NULL_KINDS = ['nested', 'texts', 'data'] as const;
export type NullKind = (typeof NULL_KINDS)[number];

const OPTIONAL_TEXT =
  /(^|_)(notes?|description|remarks?|comment|reason|excerpt|label|address|email|phone|mobile|sku|barcode|ref|photo|image|img|logo)(_(\d|xs|sm|md|lg))?$|._name$/;
const OWN_NAMES = ['alias_name', 'day_name', 'file_name'];

const isOptionalText = (name: string, value: unknown) =>
  typeof value === 'string' && OPTIONAL_TEXT.test(name) && !OWN_NAMES.includes(name);

const isNested = (value: unknown): value is Row => typeof value === 'object' && value !== null;

/** A copy of a record, or of a list of records, with nulls of one kind. */
export function withNulls(kind: NullKind, value: unknown): unknown {
  if (kind === 'data') return null;
  if (Array.isArray(value)) return value.map((row) => withNulls(kind, row));
  if (!isNested(value)) return value;
  const fields = Object.entries(value).map(([name, field]) => {
    if (isNested(field)) return [name, kind === 'nested' ? null : withNulls(kind, field)];
    return [name, kind === 'texts' && isOptionalText(name, field) ? null : field];
  });
  return Object.fromEntries(fields);
}

/** "/api/user" is exempt: without the user's rights, most screens would not open at all. */
export function responseWithNulls(kind: NullKind, path: string, response: ServiceResponse): ServiceResponse {
  const { status, body } = response;
  if (status !== 200 || !isNested(body) || !('data' in body) || path === '/api/user') return response;
  if (kind === 'data' && Array.isArray(body.data)) return refuse(404, 'Tidak ada data', { status_code: 404 });
  return { ...response, body: { ...body, data: withNulls(kind, body.data) } };
}
