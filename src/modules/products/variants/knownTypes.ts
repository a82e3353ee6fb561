import type { VariantTypes } from '@/actions/ServiceFacade';
import type { VariantType } from '@/components/products/variants';

/** The types that a product has, as its forms hold them. */
export const typesOf = (known: VariantTypes): VariantType[] =>
  Object.entries(known).map(([type_name, options]) => ({ type_name, options: Object.values(options ?? []) }));

/** The options of a type whose name is known, ignoring case. */
export const optionsOf =
  (known: VariantTypes = {}) =>
  (name: string) =>
    typesOf(known)
      .filter(({ type_name }) => type_name.toLowerCase() === name.toLowerCase())
      .flatMap(({ options }) => options);
