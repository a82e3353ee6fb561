import type { VariantBody } from '@/actions/bodies/products';

/** What the variants of a product differ in, such as their size, and what there is to choose from. */
export type VariantType = { type_name: string; options: string[] };

/** A variant of a product that is being made: an option of each type, and what the user says of it. */
export type VariantRow<Values = object> = Values & { variant_types: string[] };

/** What a product that is being made knows of its variants. */
export type VariantSetupParams = {
  types?: VariantType[];
  initialVariants?: VariantRow[];
  setInitialVariants?(bodies: VariantBody[], rows: VariantRow[], types: VariantType[]): void;
  sellPrice?: number;
  sellPriceOnline?: number;
  buyPrice?: number;
  marketPrice?: number;
  track_inventory?: boolean;
};

export const variantLabel = (types: readonly VariantType[]) =>
  types.map(({ type_name }) => type_name).join(',');

/** An option that is there already, in whatever letters, would make twins of its variants. */
export const withOptions = (options: readonly string[], more: readonly string[]) =>
  more.reduce(
    (all, option) => (all.some((one) => one.toLowerCase() === option.toLowerCase()) ? all : [...all, option]),
    [...options],
  );

const combine = (lists: string[][]) =>
  lists.reduce<string[][]>(
    (made, options) => made.flatMap((start) => options.map((option) => [...start, option])),
    lists.length ? [[]] : [],
  );

/** One row for each combination of options; those that were there before keep what was typed into them. */
export function rebuildRows<Values>(
  types: readonly VariantType[],
  rows: readonly VariantRow<Values>[],
  newRow: Values,
) {
  const keyOf = (options: string[]) => JSON.stringify(options);
  const known = new Map(rows.map((row) => [keyOf(row.variant_types), row]));
  const lists = types.map(({ options }) => options).filter((options) => options.length > 0);
  return combine(lists).map(
    (variant_types): VariantRow<Values> => known.get(keyOf(variant_types)) ?? { ...newRow, variant_types },
  );
}
