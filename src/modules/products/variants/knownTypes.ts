import type { VariantTypes } from '@/actions/ServiceFacade';
import type { VariantType } from '../shared/variants';

export const typesOf = (known: VariantTypes = {}): VariantType[] =>
  Object.entries(known).map(([type_name, options]) => ({ type_name, options: Object.values(options ?? []) }));

/** Matches the type's name case-insensitively. */
export const optionsOf = (known?: VariantTypes) => (name: string) =>
  typesOf(known)
    .filter(({ type_name }) => type_name.toLowerCase() === name.toLowerCase())
    .flatMap(({ options }) => options);
