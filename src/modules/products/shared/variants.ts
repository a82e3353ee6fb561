import type { VariantBody } from '@/actions/ServiceFacade';

/** A variant dimension, such as size, with its options. */
export type VariantType = { type_name: string; options: string[] };

/** A new product's variant: one option of each type, plus the entered values. */
export type VariantRow<Values = object> = Values & { variant_types: string[] };

/** The route params for setting up a new product's variants. */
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

/** Adds options, skipping case-insensitive duplicates, which would create duplicate variants. */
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

/** One row for each combination of options; existing rows keep their values. */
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
