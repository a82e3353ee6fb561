import type { StoreProductCandidate } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { toMoney } from '@/utils';
import type { Facts } from './ProductFacts';

/** An amount with the store's currency; what the service has formatted already stays as it is. */
export function priceText(price: unknown, currency = '') {
  if (price === undefined || price === null || price === '') return '-';
  return Number.isNaN(Number(price)) ? String(price) : toMoney(price, 2, currency);
}

// Shopee and Tokopedia tell the same of a candidate.
export const detailOf = ({ qty, sku }: StoreProductCandidate) => [qty, sku];
export const factsOf = ({ fsell_price_pos, fprice, qty, sku }: StoreProductCandidate): Facts => [
  [language.modMarketplace.unitPrice, fsell_price_pos || fprice],
  [language.modGlobal.qtyFW, qty],
  [language.modGlobal.sku, sku],
];

/** The same: their search looks at the name alone. */
export const searchBy = (text: string) => ({ search_column: 'name', search_text: text });
