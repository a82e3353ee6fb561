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

/** A type without options has no part in the variants' names. */
export const hasOptions = ({ options }: VariantType) => options.length > 0;

export const variantLabel = (types: readonly VariantType[]) =>
  types
    .filter(hasOptions)
    .map(({ type_name }) => type_name)
    .join(',');

/** Adds options, skipping case-insensitive duplicates, which would create duplicate variants. */
export const withOptions = (options: readonly string[], more: readonly string[]) =>
  more.reduce(
    (all, option) => (all.some((one) => one.toLowerCase() === option.toLowerCase()) ? all : [...all, option]),
    [...options],
  );

function combinationsOf(types: readonly VariantType[]) {
  const used = types.filter(hasOptions);
  return used.reduce<string[][]>(
    (made, { options }) => made.flatMap((start) => options.map((option) => [...start, option])),
    used.length ? [[]] : [],
  );
}

const keyOf = (options: string[]) => JSON.stringify(options);

/** One row for each combination of options; existing rows keep their values, and removed ones stay away. */
export function rebuildRows<Values>(
  types: readonly VariantType[],
  rows: readonly VariantRow<Values>[],
  newRow: Values,
  /** The types that `rows` were made from. */
  before: readonly VariantType[] = [],
) {
  const known = new Map(rows.map((row) => [keyOf(row.variant_types), row]));
  const removed = new Set(
    combinationsOf(before)
      .map(keyOf)
      .filter((key) => !known.has(key)),
  );
  return combinationsOf(types)
    .filter((options) => !removed.has(keyOf(options)))
    .map(
      (variant_types): VariantRow<Values> => known.get(keyOf(variant_types)) ?? { ...newRow, variant_types },
    );
}
