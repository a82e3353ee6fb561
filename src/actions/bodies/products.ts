/*
 * Types what is sent to create, copy, sort and change products, variants, units, price tiers,
 * ingredients and packets. Small groups of fields are defined once and intersected, so a change to
 * a shared group reaches each body built on it. The groups are almost wholly optional, which lets
 * a form send just its own part, so the compiler won't notice a forgotten field there. Changes
 * that depend on the store add the store scope.
 */
import type { DecimalValue, Flag, Id } from '@/state/records';

export type ProductPhoto = { id: Id; photo_md: string; photo_xs?: string | null };

export type ProductFranchisor = {
  sell_price_level_1?: number;
  sell_price_level_2?: number;
  sell_price_level_3?: number;
  sell_price_level_4?: number;
  sell_price_level_5?: number;
  sell_to_branch?: number;
  same_sell_price_online?: Flag | boolean;
  must_buy?: Flag;
  publish?: Flag;
  publish_date?: string;
};

/** The stores that a change applies to. */
export type StoreScopeBody = { to_allstore_id?: number; to_store_id?: Id };

/**
 * A price may be left out or null, and the two aren't the same in JSON: a missing key isn't sent,
 * null is.
 */
type Prices = Partial<
  Record<'buy_price' | 'market_price' | 'sell_price' | 'sell_price_pos', DecimalValue | null>
>;
type Stock = Partial<
  Record<'stock_qty' | 'hold_qty' | 'low_stock_alert' | 'qty_fast_moving', DecimalValue | null>
>;

/** Shared by products, variants and packets. */
type GoodsFields = Prices & {
  name?: string;
  sku?: string | null;
  comission?: number | null;
  loyalty_points?: number | null;
  weight?: DecimalValue | null;
  is_out_stock?: Flag;
};

/** Shared by products and packets. */
type ListingFields = {
  description?: string;
  meta_keywords?: string;
  meta_description?: string;
  min_order?: number | null;
  max_order?: number | null;
  non_taxable?: Flag;
  require_shipping?: Flag;
  pos_sell_price_dynamic?: Flag;
  pos_hidden?: Flag;
  published?: Flag;
  published_kiosk?: Flag;
  published_date?: string;
};

/** Shared by products and variants. */
type StockedFields = Stock & {
  alt_name?: string | null;
  barcode?: string | null;
  is_comission_percentage?: Flag;
  track_inventory?: Flag;
  product_franchisor?: ProductFranchisor | null;
};

/** Each form sends only its own fields. */
export type ProductBody = GoodsFields &
  ListingFields &
  StockedFields & {
    notes?: string;
    uom?: Id;
    product_group_id?: Id;
    product_group_name?: string;
    brand_id?: Id;
    brand_name?: string;
    condition_id?: Id;
    condition_name?: string;
    collection_names?: string;
    variant_label?: string;
    has_variant?: Flag;
    order_with_serial?: Flag;
    is_new_release?: Flag;
    is_featured?: Flag;
    is_sale?: Flag;
    is_preorder?: Flag;
    is_popular?: Flag;
    is_raw_material?: Flag;
  };

/**
 * The template expands to `sell_price_level_1` up to `sell_price_level_5`. `Pick` keeps them
 * optional, so one level can be sent alone.
 */
export type PriceLevelsBody = Pick<
  ProductFranchisor,
  `sell_price_level_${1 | 2 | 3 | 4 | 5}` | 'same_sell_price_online'
>;

export type VariantBody = GoodsFields &
  StockedFields &
  PriceLevelsBody & {
    product_id?: Id;
    label?: string;
    unit?: string;
    /**
     * Besides a flag, an empty string is allowed, so test for it before comparing numbers.
     */
    is_default?: Flag | '';
    is_newform?: boolean;
    view_order?: number;
    lpoint?: number | null;
    vweight?: DecimalValue;
    photo_xs?: string;
    package_option_id?: string;
    package_option_name?: string;
    expired_date?: string | null;
    rack?: string | null;
    sell_to_branch?: DecimalValue;
    sell_price_branch?: DecimalValue;
    sell_price_outlet?: { id: Id; name: string; price?: DecimalValue }[];
  };

type Photos = { file?: ProductPhoto[] };

/**
 * The product's fields are nested under `product`, while the photos and the store scope stay at
 * the top level.
 */
export type ProductChangeBody = StoreScopeBody & Photos & { product: ProductBody };
/**
 * Creating needs the variants and `loyaltyPoint` as well; `variant` is a list and may be empty as
 * far as the type goes.
 */
export type NewProductBody = ProductChangeBody & { variant: VariantBody[]; loyaltyPoint: boolean };

/** Each `copy_` field holds the source's id, or is empty to leave that part out. */
export type ProductCopyBody = Omit<ProductBody, 'has_variant'> & {
  product_id: Id;
  /**
   * Replaces the optional flag with a required boolean. Without the `Omit` above, the intersection
   * would ask for a value that is both.
   */
  has_variant: boolean;
  copy_photos: Id;
  copy_wholesale_prices: Id;
  copy_variants: Id;
};

export type NewVariantsBody = StoreScopeBody & { product: { variant_label: string }; variant: VariantBody[] };
/**
 * Flat, unlike the body for new variants: the fields of the one variant sit directly beside the
 * store scope.
 */
export type VariantChangeBody = StoreScopeBody & Photos & VariantBody;

/**
 * No position is sent, so only the order of the list conveys the sorting: [{ id: 3 }, { id: 1 }]
 * places 3 before 1.
 */
export type ProductSortBody = { product_id: Id; sorted_ids: { id?: Id }[] };

export type UnitPriceQueryBody = {
  product_id: Id | undefined;
  product_variant_id?: Id | null;
  converter: DecimalValue;
};
/**
 * Contains the whole price query, so a unit that is being edited can also be passed where only the
 * query is expected.
 */
export type ProductUnitBody = UnitPriceQueryBody &
  Prices & { id?: Id; uom_id: string; uom_name: string; default: number };

export type SpecificationValueBody = { product_id: Id; specification_id: Id | undefined; value: string };

/**
 * A tier has a lower bound only; there is no field for the quantity at which it ends.
 */
export type PriceTierBody = {
  product_ids: string;
  customer_type_id?: Id | null;
  qty_from: number;
  sell_price: number;
};

export type IngredientBody = StoreScopeBody & {
  qty: DecimalValue;
  uom?: string | null;
  uom_conversion?: DecimalValue | null;
};
/**
 * Only a new ingredient names the products and the materials; a later change sends neither.
 */
export type NewIngredientBody = IngredientBody & {
  product_ids: string;
  material_product_ids: string;
  save_type: string;
};

/**
 * Takes a single store id instead of the store scope, so `to_allstore_id` isn't part of it.
 */
export type PacketBody = GoodsFields &
  ListingFields & { items: string; product_uom_id?: string; product_combo_id?: Id; to_store_id?: Id };
