import { toMoney } from '@/utils';

/** Formats an amount with the store's currency, unless the service has already formatted it. */
export function priceText(price: unknown, currency = '') {
  if (price === undefined || price === null || price === '') return '-';
  return Number.isNaN(Number(price)) ? String(price) : toMoney(price, 2, currency);
}
