import type { Id } from '@/state/records';

// Common route param types. Where a table uses `Item` or `Fields`, the screen may use the full record type.

export type Fields = { [field: string]: unknown };

export type Item = Fields & { id: Id };

/** The screen calls `reload` after a save, to refresh the screen that opened it. */
export type Reload = { reload?: () => void };

/** Params of a create form. */
export type Add = (Reload & { title?: string }) | undefined;

export type Titled = Reload & { title: string };

/** A record spread into the params, plus a title. */
export type Shown<Record = Item> = Record & Titled;

export type Returns = { returnData(result?: unknown): void };

export type Media = { source: { uri: string }; isPdf?: boolean };

/** Params that select a screen of a nested navigator. */
export type NestedIn<Routes> =
  { [Name in keyof Routes]: { screen: Name; params: Routes[Name] } }[keyof Routes] | undefined;
