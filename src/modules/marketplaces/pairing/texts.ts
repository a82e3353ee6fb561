import type { StoreProductCandidate } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import type { Facts } from './ProductFacts';

// Shopee and Tokopedia tell the same of a candidate.
export const detailOf = ({ qty, sku }: StoreProductCandidate) => [qty, sku];
export const factsOf = ({ fsell_price_pos, fprice, qty, sku }: StoreProductCandidate): Facts => [
  [language.modMarketplace.unitPrice, fsell_price_pos || fprice],
  [language.modGlobal.qtyFW, qty],
  [language.modGlobal.sku, sku],
];

/** The same: their search looks at the name alone. */
export const searchBy = (text: string) => ({ search_column: 'name', search_text: text });
