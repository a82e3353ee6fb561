import { language } from '@/languages';
import type { ResponseBody } from './http';

const textsIn = (value: unknown): string[] => {
  if (typeof value === 'string') return value.trim() ? [value] : [];
  if (value && typeof value === 'object') return Object.values(value).flatMap(textsIn);
  return [];
};

/** One text for the user out of whatever the service gives as an error; never an empty one. */
export const extractError = (value: unknown): string =>
  [...new Set(textsIn(value))].join('\n') || language.somethingWentWrong;

/** The error of a refused request: it stands in the body's error record, in some answers one level deeper. */
export function errorOf(body: ResponseBody): unknown {
  const record = (body.error ?? (body.data as ResponseBody | undefined)?.error) as
    { error?: unknown; message?: unknown } | string | undefined;
  if (!record || typeof record !== 'object') return record ?? body.message;
  return record.error ?? record.message ?? record;
}
