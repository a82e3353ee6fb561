import { toMoney } from '@/utils';

/** An amount with the store's currency; what the service has formatted already stays as it is. */
export function priceText(price: unknown, currency = '') {
  if (price === undefined || price === null || price === '') return '-';
  return Number.isNaN(Number(price)) ? String(price) : toMoney(price, 2, currency);
}
