import {
  GET_BRANDS_ACTION,
  GET_COMBO_ACTION,
  GET_CUSTOMER_TYPES_ACTION,
  GET_CUSTOMERS_ACTION,
  GET_PRODUCT_VARIANT_ONLY_ACTION,
  GET_PRODUCTS_GROUP_ACTION,
  type Named,
} from '@/actions/ServiceFacade';
import type { TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/makers';

export type Picker = {
  title: TextKey;
  placeholder: TextKey;
  read: (query: ListQuery) => Promise<ListResult<Named>>;
  /** How a dialog asks for a text. */
  find: (search: string) => ListQuery;
  /** How a field asks that searches while one types: at first, and for a text. */
  query: ListQuery;
  searchBy?: (text: string) => ListQuery;
};

const tenMatches = (search: string) => ({ per_page: '10', page: '1', search });
const byName = (search: string) => ({ sort_column: 'name', sort_type: 'asc', search });
const plain = { query: { search: '' } };
const byColumn = {
  query: { search_column: 'name', search_text: '', sort_column: 'name', sort_type: 'desc' },
  searchBy: (text: string) => ({ search_text: text }),
};

/** Goods are told apart by what can be sold, so that each variant counts for itself. */
async function readGoods(query: ListQuery): Promise<ListResult<Named>> {
  const result = await GET_PRODUCT_VARIANT_ONLY_ACTION(query);
  return { ...result, data: result.data.map(({ product_id, name }) => ({ id: product_id, name })) };
}

const product = {
  title: 'product',
  placeholder: 'modGlobal.chooseProduct',
  find: tenMatches,
  ...plain,
} as const;

/** What a discount can be narrowed to. */
export const pickers = {
  products: { ...product, read: GET_PRODUCT_VARIANT_ONLY_ACTION },
  goods: { ...product, read: readGoods },
  groups: {
    title: 'modGlobal.groupProd',
    placeholder: 'modGlobal.chooseGroupProd',
    read: GET_PRODUCTS_GROUP_ACTION,
    find: tenMatches,
    ...byColumn,
  },
  combos: {
    title: 'productPackage',
    placeholder: 'selectProductPackage',
    read: GET_COMBO_ACTION,
    find: tenMatches,
    ...byColumn,
  },
  brands: {
    title: 'brand',
    placeholder: 'modGlobal.chooseBrand',
    read: GET_BRANDS_ACTION,
    find: tenMatches,
    ...byColumn,
  },
  customerTypes: {
    title: 'customerType',
    placeholder: 'modGlobal.selectCustomerType',
    read: GET_CUSTOMER_TYPES_ACTION,
    find: byName,
    ...plain,
  },
  customers: {
    title: 'customer',
    placeholder: 'promotions.chooseCustomer',
    read: GET_CUSTOMERS_ACTION,
    find: byName,
    ...plain,
  },
} satisfies Record<string, Picker>;

export type PickerName = keyof typeof pickers;
