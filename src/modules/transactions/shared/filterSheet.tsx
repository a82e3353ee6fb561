import type { ComponentProps } from 'react';
import { FilterSheet } from '@/components/SharedComponents';
import { textOf, type TextKey } from '@/languages';

type Texts = Record<string, TextKey>;

const optionsOf = (texts: Texts) =>
  Object.entries(texts).map(([value, key]) => ({ value, name: textOf(key) }));

/** Makes a list's filter sheet from its columns, and from the statuses that it can be narrowed to. */
export const filterSheet = (columns: Texts, statuses: Texts = {}) =>
  function ListFilter(props: ComponentProps<typeof FilterSheet>) {
    return <FilterSheet {...props} sort={optionsOf(columns)} statuses={optionsOf(statuses)} />;
  };
