import type { StoreProductCandidate } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import type { Facts } from './ProductFacts';

// Shared by Shopee and Tokopedia, whose product searches have the same fields.
export const detailOf = ({ qty, sku }: StoreProductCandidate) => [qty, sku];
export const factsOf = ({ fsell_price_pos, fprice, qty, sku }: StoreProductCandidate): Facts => [
  [language.modMarketplace.unitPrice, fsell_price_pos || fprice],
  [language.modGlobal.qtyFW, qty],
  [language.modGlobal.sku, sku],
];

export const searchBy = (text: string) => ({ search_column: 'name', search_text: text });
