/*
 * Builds response objects: success and refusal bodies, which repeat the HTTP status inside the
 * body, and raw HTML for a page.
 */
import type { Row, ServiceResponse } from './types';

export const ok = (data: unknown, extra: Row = {}): ServiceResponse => ({
  status: 200,
  body: { status: 200, data, ...extra },
});

export const refuse = (status: number, text: string, extra: Row = {}): ServiceResponse => ({
  status,
  body: { status, error: { error: text, message: text, ...extra } },
});

export const page = (html: string): ServiceResponse => ({
  status: 200,
  bytes: html,
  contentType: 'text/html; charset=utf-8',
});
