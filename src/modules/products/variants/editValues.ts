import type { ProductVariantRecord } from '@/actions/ServiceFacade';
import { outletPrices, PRICE_LEVELS } from '../shared/outletPrices';
import type { StoreKind } from '@/services/rights';
import type { Flag } from '@/state/records';
import { isOn } from '@/utils/values';

// A field that the response lacks stays undefined, which keeps it out of the request.
const number = (stored: unknown) => (stored === undefined ? undefined : Number(stored) || 0);
const text = (stored: unknown) => (stored === undefined ? undefined : String(stored ?? ''));
const flag = (stored: unknown): Flag | undefined => (stored === undefined ? undefined : isOn(stored) ? 1 : 0);

export function editValues(variant: ProductVariantRecord, types: string[]) {
  const parts = (variant.name ?? '').split(',');
  const { product_franchisor: outlets } = variant;
  return {
    // Name parts beyond the known types have no input and are sent back unchanged.
    options: [...parts, ...types.slice(parts.length).map(() => '')],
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
    levels: PRICE_LEVELS.map((level) => Number(outlets?.[`sell_price_level_${level}`]) || 0),
    same_sell_price_online: flag(outlets?.same_sell_price_online ?? variant.same_sell_price_online) ?? 0,
  };
}

export type EditValues = ReturnType<typeof editValues>;

export function editBody(kind: StoreKind, values: EditValues) {
  const {
    options,
    levels,
    same_sell_price_online,
    alt_name,
    barcode,
    is_out_stock,
    qty_fast_moving,
    hold_qty,
    low_stock_alert,
    ...common
  } = values;
  const own = {
    plain: {
      alt_name,
      barcode,
      is_out_stock,
      qty_fast_moving,
      hold_qty: text(hold_qty),
      low_stock_alert,
    },
    franchisor: outletPrices({
      same_sell_price_online,
      ...Object.fromEntries(PRICE_LEVELS.map((level, place) => [`sell_price_level_${level}`, levels[place]])),
    }),
    franchisee: {},
  };
  return { name: options.join(','), ...common, ...own[kind] };
}
