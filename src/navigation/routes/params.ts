import type { Id } from '@/state/records';

// What openers hand over again and again. Where a table says `Item` or `Fields`, the feature that owns the
// screen may name the full record.

/** Some fields of a record. */
export type Fields = { [field: string]: unknown };

/** A record as a list of the service holds it. */
export type Item = Fields & { id: Id };

/** Brings the opener's list up to date; the opened screen calls it after a save. */
export type Reload = { reload?: () => void };

/** For a form that adds something. */
export type Add = (Reload & { title?: string }) | undefined;

/** For a screen whose heading only its opener knows. */
export type Titled = Reload & { title: string };

/** A record spread into the params, with its heading. */
export type Shown<Record = Item> = Record & Titled;

/** Hands the result back to the opener. */
export type Returns = { returnData(result?: unknown): void };

/** A picture or PDF to look at. */
export type Media = { source: { uri: string }; isPdf?: boolean };

/** A screen of a navigator that stands inside another one's route. */
export type NestedIn<Routes> =
  { [Name in keyof Routes]: { screen: Name; params: Routes[Name] } }[keyof Routes] | undefined;
