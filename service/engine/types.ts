import type { Database } from './database';

/** A record as it travels: fields differ by table, so they are read loosely here and typed in the app. */
export type Row = Record<string, any>;
/** A row that holds at least what the app reads of it. */
export type Typed<Shape> = Shape & Row;
export type Id = number | string;

export type Upload = { name: string; type: string; bytes: Uint8Array };

export type ServiceRequest = {
  method: string;
  /** With its query, as it was sent. */
  path: string;
  headers?: Record<string, string | undefined>;
  /** The parsed JSON, or `{fields, files}` of a multipart form; `file` is the first of them. */
  body?: any;
};

export type ServiceAnswer = {
  status: number;
  body?: unknown;
  bytes?: Uint8Array | string;
  contentType?: string;
  /** The name under which a document is offered. */
  fileName?: string;
};

/** One request on its way through the engine. */
export type Call = {
  db: Database;
  method: string;
  /** The path after the prefix, such as "/customer/12". */
  path: string;
  query: Record<string, string>;
  body: Row;
  /** A JSON body that is a list, as it came. */
  list: Row[];
  file?: Upload;
  /** All files of the request by the names of their fields. */
  files: Record<string, Upload>;
  headers: Record<string, string | undefined>;
  language: string;
  user: Row;
  store: Row;
  /** The record's id, from the path or the body. */
  id: string;
  /** What follows the declared path, such as ["12", "34"]. */
  rest: string[];
  /** The selected store's rows of a table. */
  rows: (table: string) => Row[];
  /** The one record that holds all settings of the selected store. */
  settings: Row;
  /** The text in the language of the request. */
  say: (indonesian: string, english: string) => string;
};

export type Handler = (call: Call) => ServiceAnswer;

/** Thrown anywhere below `handle` to refuse a request. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly extra: Row = {},
  ) {
    super(message);
  }
}
