import type { PPOBMarking, PPOBServiceItem } from '@/actions/ServiceFacade';
import { isOn } from '@/utils';

export type PriceMarkup = {
  mode: 'nominal' | 'percent';
  /** 0 above the cost, 1 below it. */
  direction: 0 | 1;
  /** Rupiah or percent. Undefined while no amount is entered. */
  input: number | undefined;
  active: 0 | 1;
};

const fresh: PriceMarkup = { mode: 'nominal', direction: 0, input: undefined, active: 1 };

/** A single product starts with its stored markup, several with none. */
export function markupOf(items: PPOBServiceItem[]): PriceMarkup {
  const [item] = items;
  if (!item || items.length > 1) return fresh;
  const markup = Number(item.markup) || 0;
  const mode = item.upselling_type ?? 'nominal';
  return {
    mode,
    direction: markup > 0 ? 0 : 1,
    // The sign is in `direction`.
    input: Math.abs(mode === 'percent' ? Number(item.upselling_nominal) || 0 : markup),
    active: isOn(item.upselling_status) ? 1 : 0,
  };
}

/** In whole rupiah. */
export function amountOf(cost: number, { mode, input = 0, active }: PriceMarkup) {
  if (!active) return 0;
  return mode === 'percent' ? Math.floor((cost * input) / 100) : input;
}

export const priceOf = (cost: number, marking: PriceMarkup) =>
  cost + (marking.direction ? -1 : 1) * amountOf(cost, marking);

/** The mark-up and price to show: the stored ones until an amount is entered. */
export function pricingOf(product: PPOBServiceItem, marking: PriceMarkup) {
  const cost = Number(product.harga_modal);
  const stored = Number(product.markup) || 0;
  return marking.input === undefined
    ? { isBelowCost: stored < 0, amount: Math.abs(stored), price: Number(product.harga_jual) || 0 }
    : {
        isBelowCost: marking.direction === 1,
        amount: amountOf(cost, marking),
        price: priceOf(cost, marking),
      };
}

/** Bills have no cost of their own, and take no mark-up. */
export const isBelowZero = (items: PPOBServiceItem[], marking: PriceMarkup) =>
  items.some(({ harga_modal }) => Number(harga_modal) > 0 && priceOf(Number(harga_modal), marking) < 0);

export const markupBody = (
  items: string,
  { mode, direction, input = 0, active }: PriceMarkup,
): PPOBMarking => ({
  items,
  marking: 2,
  marking_amount_type: mode === 'nominal' ? 1 : 2,
  ...(mode === 'nominal' ? { marking_price: active ? input : 0 } : { marking_percentage: input }),
  marking_status: active,
  marking_type: direction ? 2 : 1,
});
