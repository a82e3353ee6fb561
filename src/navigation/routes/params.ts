import type { Id } from '@/state/records';

// Common route param types. Where a table uses `Item` or `Fields`, the screen may use the full record type.

export type Fields = { [field: string]: unknown };

export type Item = Fields & { id: Id };

/** Params of a create form. */
export type Add = { title?: string } | undefined;

export type Titled = { title: string };

/** A record spread into the params, plus a title. */
export type Shown<Record = Item> = Record & Titled;

export type Returns = { returnData(result?: unknown): void };

export type Media = { source: { uri: string }; isPdf?: boolean };

/** Params that select a screen of a nested navigator. */
export type NestedIn<Routes> =
  { [Name in keyof Routes]: { screen: Name; params: Routes[Name] } }[keyof Routes] | undefined;
