import type { Database } from './database';

/** Loosely typed, because fields differ by table; the app has the precise types. */
export type Row = Record<string, any>;
/** A row that has at least the fields of one of the app's record types. */
export type Typed<Shape> = Shape & Row;
export type Id = number | string;

export type Upload = { name: string; type: string; bytes: Uint8Array };

export type ServiceRequest = {
  method: string;
  /** Includes the raw query string. */
  path: string;
  headers?: Record<string, string | undefined>;
  /** The parsed JSON, or `{fields, files}` of a multipart form; `file` is the first of them. */
  body?: any;
};

export type ServiceResponse = {
  status: number;
  body?: unknown;
  bytes?: Uint8Array | string;
  contentType?: string;
  /** The file name of a download. */
  fileName?: string;
};

/** The request context passed to handlers and rules. */
export type Call = {
  db: Database;
  method: string;
  /** The path after the prefix, such as "/customer/12". */
  path: string;
  query: Record<string, string>;
  body: Row;
  /** The JSON body, if it is an array. */
  list: Row[];
  file?: Upload;
  /** Uploaded files by form field name. */
  files: Record<string, Upload>;
  headers: Record<string, string | undefined>;
  language: string;
  user: Row;
  store: Row;
  /** The record's id, from the path or the body. */
  id: string;
  /** The path segments after the declared path, such as ["12", "34"]. */
  rest: string[];
  /** Returns the current store's rows of a table. */
  rows: (table: string) => Row[];
  /** The current store's settings record. */
  settings: Row;
  /** Picks the text for the request's language. */
  say: (indonesian: string, english: string) => string;
};

export type Handler = (call: Call) => ServiceResponse;

/** Throw this anywhere under `handle` to respond with an error status. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly extra: Row = {},
  ) {
    super(message);
  }
}
