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
import type { ListResult } from '@/services/factories';

export type Picker = {
  title: TextKey;
  placeholder: TextKey;
  read: (query: ListQuery) => Promise<ListResult<Named>>;
  dialogQuery: (search: string) => ListQuery;
  /** The query of the typed field; `searchBy` adds the text where it is not sent as `search`. */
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

/** POS promotions name a product or variant by its `product_id`, vouchers by its `id`. */
async function readGoods(query: ListQuery): Promise<ListResult<Named>> {
  const result = await GET_PRODUCT_VARIANT_ONLY_ACTION(query);
  return { ...result, data: result.data.map(({ product_id, name }) => ({ id: product_id, name })) };
}

const product = {
  title: 'product',
  placeholder: 'modGlobal.chooseProduct',
  dialogQuery: tenMatches,
  ...plain,
} as const;

export const pickers = {
  products: { ...product, read: GET_PRODUCT_VARIANT_ONLY_ACTION },
  goods: { ...product, read: readGoods },
  groups: {
    title: 'modGlobal.groupProd',
    placeholder: 'modGlobal.chooseGroupProd',
    read: GET_PRODUCTS_GROUP_ACTION,
    dialogQuery: tenMatches,
    ...byColumn,
  },
  combos: {
    title: 'productPackage',
    placeholder: 'selectProductPackage',
    read: GET_COMBO_ACTION,
    dialogQuery: tenMatches,
    ...byColumn,
  },
  brands: {
    title: 'brand',
    placeholder: 'modGlobal.chooseBrand',
    read: GET_BRANDS_ACTION,
    dialogQuery: tenMatches,
    ...byColumn,
  },
  customerTypes: {
    title: 'customerType',
    placeholder: 'modGlobal.selectCustomerType',
    read: GET_CUSTOMER_TYPES_ACTION,
    dialogQuery: byName,
    ...plain,
  },
  customers: {
    title: 'customer',
    placeholder: 'promotions.chooseCustomer',
    read: GET_CUSTOMERS_ACTION,
    dialogQuery: byName,
    ...plain,
  },
} satisfies Record<string, Picker>;

export type PickerName = keyof typeof pickers;
