import {
  byBodyStatus,
  perform,
  readList,
  readOne,
  remove,
  removeByPost,
  write,
  type Prepared,
} from '@/services/factories';
import type { ListQuery } from '@/services/endpoint';
import type { Flag, Id } from '@/state/records';
import { isOn } from '@/utils/values';
import type {
  IngredientBody,
  NewIngredientBody,
  NewVariantsBody,
  PriceTierBody,
  ProductSortBody,
  ProductUnitBody,
  SpecificationValueBody,
  UnitPriceQueryBody,
  VariantChangeBody,
} from './bodies/products';
import type { ProductFranchisor, ProductPhoto } from './bodies/products';

const added = { done: 'success' } as const;
const changed = { done: 'successfully_updated' } as const;
const judged = { judge: byBodyStatus } as const;

// Variants

export type ProductVariantRecord = {
  id: Id;
  product_id?: Id;
  name?: string | null;
  alt_name?: string | null;
  sku?: string | null;
  barcode?: string | null;
  stock_qty?: number | null;
  hold_qty?: number | null;
  low_stock_alert?: number | null;
  qty_fast_moving?: number | null;
  is_out_stock?: Flag;
  buy_price?: number;
  market_price?: number;
  sell_price?: number;
  sell_price_pos?: number;
  fsell_price?: string;
  fsell_price_pos?: string;
  same_sell_price_online?: Flag | boolean;
  comission?: number;
  is_comission_percentage?: Flag;
  loyalty_points?: number;
  vweight?: number;
  is_default?: Flag;
  photo_md?: string | null;
  photos?: ProductPhoto[];
  product_franchisor?: ProductFranchisor | null;
};
/** A product, or one of its variants, as pickers of goods show it. */
export type Goods = {
  id: Id;
  product_id: Id;
  name: string;
  sku?: string | null;
  product_uom?: { id: Id; name?: string } | null;
};

/** Options by variant type, such as size. */
export type VariantTypes = { [type: string]: string[] | Record<string, string> | null };

const variants = readList<ProductVariantRecord>('PRODUCT_VARIANTS');
export async function GET_PRODUCT_VARIANTS_ACTION(query: ListQuery) {
  const result = await variants(query);
  const { variant_label } = (result.status && result.body) || {};
  return { ...result, variant_label: (variant_label || {}) as VariantTypes };
}
export const GET_PRODUCT_VARIANT_ACTION = readOne<ProductVariantRecord>('PRODUCT_VARIANTS');
export const GET_PRODUCT_VARIANT_ONLY_ACTION = readList<Goods>('PRODUCT_VARIANT_ONLY');
export const GET_PRODUCT_VARIANT_SEARCH_ACTION = readList<Goods>('PRODUCT_VARIANT_SEARCH');
export const GET_PRODUCT_VARIANT_SEARCH_2_ACTION = readList<Goods>('INVENTORY_PRODUCT_VARIANT_SEARCH_2');
export const ADD_PRODUCT_VARIANT_ACTION = write<unknown, Prepared<NewVariantsBody>>(
  'POST',
  'PRODUCT_VARIANT_ADD',
  added,
);
export const UPDATE_PRODUCT_VARIANT_ACTION = write<unknown, VariantChangeBody>(
  'PUT',
  'PRODUCT_VARIANTS',
  changed,
);
/** Changes nothing but a price. */
export const UPDATE_VARIANT_PRICE_ACTION = write<
  unknown,
  Pick<VariantChangeBody, 'product_id' | 'sell_price' | 'sell_price_pos'>
>('PUT', 'PRODUCT_VARIANTS', { ...changed, onlyChanges: true });
export const DELETE_PRODUCT_VARIANT_ACTION = removeByPost('PRODUCT_VARIANTS');
export const DELETE_PRODUCT_VARIANTS_ACTION = write<unknown, { variant_id: Id[] }>(
  'DELETE',
  'PRODUCT_VARIANTS_BULK_DELETE',
  { ...judged, done: 'delete_success', isAboutAll: true },
);
export const SORT_PRODUCT_VARIANTS_ACTION = write<unknown, Prepared<ProductSortBody>>(
  'POST',
  'PRODUCT_VARIANTS_SORT',
  { ...judged, ...changed },
);
export const DELETE_VARIANT_PHOTO_ACTION = removeByPost('PRODUCT_VARIANT_PHOTOS');

// Units

export type UnitPrices = { buy_price: number; sell_price: number; sell_price_pos: number };
export type ProductUnitRecord = UnitPrices & {
  id: Id;
  uom_id: Id;
  uom_name: string | null;
  converter?: number;
  fconverter?: string | number | null;
  default?: Flag;
  product_variant_id?: Id | null;
};
/** The units of a product without variants, or of one variant. */
export type ProductUnitGroup = { id: Id; name: string; photo_xs?: string | null; uoms: ProductUnitRecord[] };

/** For a product without variants, `data` is one object instead of an array. */
export const GET_PRODUCT_UNIT_ACTION = readList<ProductUnitGroup>('PRODUCT_UNIT', {
  pick: ({ data, has_variant }) =>
    (has_variant !== undefined && !isOn(has_variant) ? [data ?? []].flat() : data) as ProductUnitGroup[],
});
export const GET_PRODUCT_UNIT_SETTING_ACTION = (query: ListQuery) =>
  perform<{ dynamic_uom_prices: Flag }>({
    name: 'GET_PRODUCT_UNIT_SETTING_ACTION',
    method: 'GET',
    endpoint: 'PRODUCT_UNIT1/settings',
    query,
    fail: 'log',
  });
export type StoreUnitRecord = { uom_id: Id; uom_name: string | null };
export const GET_STORE_UNIT_ACTION = readList<StoreUnitRecord>('PRODUCT_STORE_UNIT');
export const POST_PRODUCT_UNIT_PRICE_ACTION = write<UnitPrices, UnitPriceQueryBody>(
  'POST',
  'PRODUCT_UNIT_PRICE',
  { storesNothing: true },
);
export const ADD_PRODUCT_UNIT_ACTION = write<unknown, ProductUnitBody>('POST', 'PRODUCT_UNIT1', added);
export const UPDATE_PRODUCT_UNIT_ACTION = write<unknown, ProductUnitBody>(
  'PUT',
  'PRODUCT_UNIT1/update',
  added,
);
export const UPDATE_PRODUCT_UNIT_SETTING_ACTION = write<
  unknown,
  { product_id: Id; dynamic_uom_prices: Flag }
>('POST', 'PRODUCT_UNIT1/settings/update', { ...added, isAboutAll: true });
export const DELETE_PRODUCT_UNIT_ACTION = remove('PRODUCT_UNIT1', { ...judged, done: 'delete_success' });

// Serial numbers

export type ProductSerialRecord = {
  id: Id;
  serial_no: string;
  product_variant_id?: Id | null;
  product_variant_name?: string | null;
  status?: string;
  is_closedorders?: Flag;
  order_no?: string | null;
  is_stockincomings?: Flag;
  is_stockoutgoings?: Flag;
  stock_in_out_ref?: string | null;
};
export const GET_PRODUCT_SERIAL_ACTION = readList<ProductSerialRecord>('PRODUCT_SERIALS');
export const ADD_PRODUCT_SERIAL_ACTION = write<
  unknown,
  { product_id: Id; product_variant_id?: Id | null; serial_no: string }
>('POST', 'PRODUCT_SERIALS', added);
export const DELETE_PRODUCT_SERIAL_ACTION = removeByPost('PRODUCT_SERIALS');

// Specifications

export type ProductSpecificationValue = { id: Id; name: string; detail?: { value?: string | null } | null };
export const GET_PRODUCT_SPECIFICATION_ACTION = readList<ProductSpecificationValue>('PRODUCT_SPECIFICATIONS');
export const ADD_PRODUCT_SPECIFICATION_ACTION = write<unknown, SpecificationValueBody>(
  'POST',
  'PRODUCT_SPECIFICATIONS',
  {
    ...changed,
    overlay: false,
  },
);
export const UPDATE_PRODUCT_SPECIFICATION_ACTION = write<unknown, SpecificationValueBody>(
  'PUT',
  'PRODUCT_SPECIFICATIONS',
  {
    ...changed,
    overlay: false,
    onlyChanges: true,
  },
);
export const DELETE_PRODUCT_SPECIFICATION_ACTION = removeByPost('PRODUCT_SPECIFICATIONS');

// Tied products

type TiedProduct = {
  id: Id;
  rel_product_id: Id;
  name: string;
  sku?: string | null;
  product_group_name?: string | null;
  photo_md?: string | null;
};
export const GET_PRODUCT_TIED_ACTION = readList<TiedProduct>('PRODUCT_TIED');
export const ADD_PRODUCT_TIED_ACTION = write<unknown, { product_id: Id; product_ids: Id }>(
  'POST',
  'PRODUCT_TIED',
  { ...changed, overlay: false },
);
export const DELETE_TIED_PRODUCT_ACTION = remove('PRODUCT_TIED', { ...judged, done: 'delete_success' });

// Price tiers

/** A price for a customer type from a minimum quantity, for one variant or all. */
export type PriceTierRecord = {
  id: Id;
  customer_type_name?: string | null;
  product_variant_name?: string | null;
  qty_from?: number | string | null;
  sell_price?: number | string;
  fsell_price?: string | null;
};
export const GET_PRICE_TIERS_ACTION = readList<PriceTierRecord>('PRODUCT_PRICE_TIERS');
export const ADD_PRODUCT_PRICE_TIER_ACTION = write<unknown, PriceTierBody>(
  'POST',
  'PRODUCT_PRICE_TIERS',
  added,
);
export const UPDATE_PRODUCT_PRICE_TIER_ACTION = write<unknown, PriceTierBody>('PUT', 'PRODUCT_PRICE_TIERS', {
  ...changed,
  overlay: false,
});
export const DELETE_PRODUCT_PRICE_TIER_ACTION = removeByPost('PRODUCT_PRICE_TIERS');

// Ingredients

/** An ingredient: another product and its quantity. */
export type ProductMaterialRecord = {
  id: Id;
  product_id: Id;
  product_name: string | null;
  product_variants_name?: string | null;
  item_name?: string | null;
  photo_md?: string | null;
  qty: number | string;
  uom?: string | null;
  uom_conversion?: number | string | null;
  fuom_conversion?: string | null;
  must_buy_from_franchisor?: Flag;
  is_materials_from_franchisor?: Flag;
};
/** The ingredients of the product itself, or of one variant. */
export type MaterialGroupRecord = { id: Id; name?: string | null; materials?: ProductMaterialRecord[] };

export const GET_PRODUCT_INGREDIENTS_ACTION = readList<MaterialGroupRecord>('PRODUCT_INGREDIENTS', {
  pick: ({ data }) => (data as { material_groups?: MaterialGroupRecord[] } | null)?.material_groups ?? [],
});
export const ADD_PRODUCT_INGREDIENT_ACTION = write<unknown, NewIngredientBody>(
  'POST',
  'PRODUCT_INGREDIENTS',
  added,
);
export const UPDATE_PRODUCT_INGREDIENT_ACTION = write<unknown, IngredientBody>(
  'PUT',
  'PRODUCT_INGREDIENTS',
  changed,
);
export const DELETE_PRODUCT_INGREDIENT_ACTION = removeByPost('PRODUCT_INGREDIENTS');
