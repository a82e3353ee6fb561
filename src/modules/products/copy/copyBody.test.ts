import { copiedValues, copyBody } from './copyBody';

const lists = { groups: [], brands: [], units: [], collections: [], conditions: [] };

test.each([
  ['with its variants', 1, true, { has_variant: true, copy_variants: 8 }],
  ['without its variants', 1, false, { has_variant: false, copy_variants: '' }],
  ['of a product that has none', 0, true, { has_variant: false, copy_variants: '' }],
] as const)('a copy %s', (_case, has_variant, copyVariants, expected) => {
  const source = { id: 8, name: 'Kaos', has_variant };
  const parts = { copyPhotos: true, copyPriceTiers: true, copyVariants };
  expect(copyBody(source, copiedValues(source), lists, parts)).toMatchObject(expected);
});
