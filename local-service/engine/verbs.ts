/*
 * Works out which operation a request means. A path segment is tried against anchored patterns
 * first; the HTTP method, with or without an id, decides otherwise.
 */
import type { Operation } from './declare';

const VERBS: [Operation, RegExp][] = [
  ['create', /^(store|create|add|save)$/],
  ['update', /^(update\w*|store-?update|publish)$/i],
  ['remove', /^(delete|destroy|remove\w*|bulk-?deleted?)$/],
  ['one', /^(details?|show)$/],
  ['sort', /^sorting/],
  ['upload', /^upload/],
  ['document', /^(excel|export|pdf)$/],
];

/**
 * The first matching row wins, and a segment that fits none gives undefined.
 */
export const verbOf = (segment: string): Operation | undefined =>
  VERBS.find(([, form]) => form.test(segment))?.[0];

/** Derives the operation from the HTTP method, for paths without a verb. */
export function byMethod(method: string, hasId: boolean, override?: string): Operation {
  // Only POST can be overridden, so POST with "put" becomes an update.
  const meant = method === 'POST' && override ? override.toUpperCase() : method;
  if (meant === 'GET') return hasId ? 'one' : 'list';
  if (meant === 'DELETE') return 'remove';
  if (meant === 'PUT' || meant === 'PATCH') return 'update';
  return hasId ? 'update' : 'create';
}
