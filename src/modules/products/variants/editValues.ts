import type { ProductVariantRecord } from '@/actions/ServiceFacade';
import { outletPrices } from '../shared/outletPrices';
import type { StoreKind } from '@/services/rights';
import type { Flag } from '@/state/records';
import { isOn } from '@/utils/values';

// A field that the response lacks stays undefined, which keeps it out of the request.
const number = (stored: unknown) => (stored === undefined ? undefined : Number(stored) || 0);
const text = (stored: unknown) => (stored === undefined ? undefined : String(stored ?? ''));
const flag = (stored: unknown): Flag | undefined => (stored === undefined ? undefined : isOn(stored) ? 1 : 0);

/** By the place of its type; together they are the variant's name. */
type Options = { [option: `option_${number}`]: string };

export function editValues(variant: ProductVariantRecord, types: string[]) {
  const parts = (variant.name ?? '').split(',');
  const { product_franchisor: outlets } = variant;
  // Name parts beyond the known types have no input and are sent back unchanged.
  const options = [...parts, ...types.slice(parts.length).map(() => '')];
  const fields = {
    sell_price_pos: number(variant.sell_price_pos),
    sell_price: number(variant.sell_price),
    buy_price: number(variant.buy_price),
    market_price: number(variant.market_price),
    sku: text(variant.sku),
    alt_name: text(variant.alt_name),
    barcode: text(variant.barcode),
    comission: number(variant.comission),
    is_comission_percentage: flag(variant.is_comission_percentage),
    loyalty_points: number(variant.loyalty_points),
    weight: number(variant.vweight),
    is_default: flag(variant.is_default),
    is_out_stock: flag(variant.is_out_stock),
    qty_fast_moving: number(variant.qty_fast_moving),
    hold_qty: number(variant.hold_qty),
    low_stock_alert: number(variant.low_stock_alert),
    sell_price_level_1: number(outlets?.sell_price_level_1),
    sell_price_level_2: number(outlets?.sell_price_level_2),
    sell_price_level_3: number(outlets?.sell_price_level_3),
    sell_price_level_4: number(outlets?.sell_price_level_4),
    sell_price_level_5: number(outlets?.sell_price_level_5),
    same_sell_price_online: flag(outlets?.same_sell_price_online ?? variant.same_sell_price_online),
  };
  const named: Options = Object.fromEntries(options.map((option, place) => [`option_${place}`, option]));
  return { ...named, ...fields } as Options & typeof fields;
}

export type EditValues = ReturnType<typeof editValues>;

/** The options in the order of their types. */
export const optionsIn = (values: EditValues) =>
  Object.entries(values).flatMap(([name, value]) => (name.startsWith('option_') ? String(value) : []));

export function editBody(kind: StoreKind, values: EditValues) {
  const { alt_name, barcode, is_out_stock, qty_fast_moving, hold_qty, low_stock_alert } = values;
  const own = {
    plain: {
      alt_name,
      barcode,
      is_out_stock,
      qty_fast_moving,
      hold_qty: text(hold_qty),
      low_stock_alert,
    },
    franchisor: outletPrices(values),
    franchisee: {},
  };
  return {
    // The types that the variant has no option of add nothing to its name.
    name: optionsIn(values).join(',').replace(/,+$/, ''),
    sell_price_pos: values.sell_price_pos,
    sell_price: values.sell_price,
    buy_price: values.buy_price,
    market_price: values.market_price,
    sku: values.sku,
    comission: values.comission,
    is_comission_percentage: values.is_comission_percentage,
    loyalty_points: values.loyalty_points,
    weight: values.weight,
    is_default: values.is_default,
    ...own[kind],
  };
}
