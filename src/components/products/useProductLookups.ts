import { useEffect, useState } from 'react';
import { GET_BRANDS_ACTION, GET_COLLECTIONS_ACTION, GET_CONDITIONS_ACTION } from '@/actions/catalogueMasters';
import { GET_MEASUREMENT_UNIT_ACTION } from '@/actions/lookups';
import { GET_PRODUCTS_GROUP_ACTION, type Branching, type Named } from '@/actions/products';
import { useRecord } from '../hooks/useRecord';
import { usePagedList } from '../lists/usePagedList';
import type { ProductLists } from './body';

const withChildren = (rows: Branching[] = []): Named[] =>
  rows.flatMap((row) => [row, ...(row.children ?? [])]);

type Options = {
  /** Another one reads all anew. */
  key?: unknown;
  /** What is read; all of it, unless told otherwise. */
  only?: 'units' | 'others';
};

/** What the forms of a product offer to choose from. */
export function useProductLookups({ key, only }: Options = {}) {
  const [typedUnit, searchUnits] = useState('');
  const search = useRested(typedUnit);
  const others = { key, enabled: only !== 'units' };
  const groups = useRecord<Branching[]>(() => GET_PRODUCTS_GROUP_ACTION({ per_page: 1000 }), others);
  const collections = useRecord<Branching[]>(() => GET_COLLECTIONS_ACTION({ search: '' }), others);
  const brands = usePagedList(GET_BRANDS_ACTION, { ...others, query: { search: '' } });
  const conditions = useRecord<Named[]>(() => GET_CONDITIONS_ACTION({ search: '' }), others);
  const units = useRecord<Named[]>(() => GET_MEASUREMENT_UNIT_ACTION(search ? { search } : {}), {
    key: [key, search],
    enabled: only !== 'others',
  });
  const lists: ProductLists = {
    groups: withChildren(groups.data),
    collections: withChildren(collections.data),
    brands: brands.items,
    conditions: conditions.data ?? [],
    units: units.data ?? [],
  };
  return { lists, brands, conditions, searchUnits };
}

export type ProductLookups = ReturnType<typeof useProductLookups>;

/** A typed text once the user has paused. */
function useRested(text: string) {
  const [rested, setRested] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setRested(text), 500);
    return () => clearTimeout(timer);
  }, [text]);
  return rested;
}
