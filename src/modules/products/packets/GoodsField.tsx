import { View } from 'react-native';
import { GET_PRODUCT_VARIANT_SEARCH_2_ACTION } from '@/actions/ServiceFacade';
import {
  Chips,
  FindField,
  keyOf,
  nameWithUnit,
  shortName,
  type GoodsInUnit,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';

const byName = { sort_column: 'name', sort_type: 'asc', per_page: 50, is_simple_paginate: 1 };
const read = GET_PRODUCT_VARIANT_SEARCH_2_ACTION as (query: ListQuery) => Promise<ListResult<GoodsInUnit>>;

type Props = { goods: GoodsInUnit[]; onChange: (goods: GoodsInUnit[]) => void; desc?: string };

/** The same product can be added again in a different unit. */
export const GoodsField = ({ goods, onChange, desc }: Props) => (
  <View>
    <FindField
      title={`${language.modGlobal.product} *`}
      desc={desc}
      placeholder={language.modGlobal.chooseProduct}
      read={read}
      query={byName}
      debounceMs={350}
      textOf={({ name }) => name}
      extrasOf={({ product_uom }) => ({ rightComponent: product_uom?.uom_name })}
      onPick={(picked) => {
        if (picked && !goods.some((one) => keyOf(one) === keyOf(picked))) onChange([...goods, picked]);
      }}
    />
    <Chips
      chosen={goods.map((one) => ({
        id: keyOf(one),
        value: nameWithUnit({ ...one, name: shortName(one.name) }),
      }))}
      onRemove={({ id }) => onChange(goods.filter((one) => keyOf(one) !== id))}
    />
  </View>
);
