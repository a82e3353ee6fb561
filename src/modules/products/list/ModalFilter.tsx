import { useState } from 'react';
import {
  GET_PRODUCT_BRAND_ACTION,
  GET_PRODUCT_COLLECTION_ACTION,
  GET_PRODUCTS_GROUP_ACTION,
  type Branching,
  type Named,
} from '@/actions/ServiceFacade';
import {
  FilterSheet,
  RowsField,
  useRecord,
  type FilterValue,
  type ListOption,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { leavesOf } from './leaves';

/** Ids as strings. */
type Narrowing = { group?: string; brand?: string; collection?: string };
export type ProductListFilter = FilterValue & Narrowing;

type Props = {
  isVisible?: boolean;
  onClose?: (applied: boolean, filter?: ProductListFilter | null) => void;
};

const byName = { sort_column: 'name', sort_type: 'asc' };
const withProducts = {
  ...byName,
  search_column: 'total_product',
  search_operator: '>',
  search_text: 0,
  per_page: 1000,
};

export function ModalFilter({ isVisible, onClose }: Props) {
  const brands = useRecord<Named[]>(() => GET_PRODUCT_BRAND_ACTION(withProducts));
  const collections = useRecord<Branching[]>(() =>
    GET_PRODUCT_COLLECTION_ACTION({ ...byName, per_page: 1000 }),
  );
  const groups = useRecord<Branching[]>(() => GET_PRODUCTS_GROUP_ACTION(withProducts));
  const [picked, setPicked] = useState<{ [Part in keyof Narrowing]: ListOption }>({});
  const idOf = (part: keyof Narrowing) => (picked[part]?.id ? String(picked[part].id) : undefined);

  const field = (part: keyof Narrowing, title: string, { data, ...rows }: LoadedRecord<Named[]>) => (
    <RowsField
      title={title}
      placeholder={language.all}
      rows={{ ...rows, data: data && [{ id: '', name: language.all }, ...data] }}
      textOf={({ name }) => name}
      value={picked[part]}
      onChange={(option) => setPicked({ ...picked, [part]: option })}
    />
  );

  return (
    <FilterSheet<Narrowing>
      isVisible={isVisible}
      onClose={onClose}
      more={{ group: idOf('group'), brand: idOf('brand'), collection: idOf('collection') }}
      onReset={() => setPicked({})}
      sort={[
        { value: 'name', name: language.name },
        { value: 'sku', name: language.sku },
        { value: 'stock_qty', name: language.stock },
        { value: 'published_date', name: language.date },
      ]}
    >
      {field('group', language.category, { ...groups, data: groups.data && leavesOf(groups.data) })}
      {field('brand', language.brand, brands)}
      {field('collection', language.collection, {
        ...collections,
        data: collections.data && leavesOf(collections.data),
      })}
    </FilterSheet>
  );
}
