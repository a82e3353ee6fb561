import type { Row } from '../engine/types';

/** Sample amounts are written in rupiah. One store has another currency, and with it cents. */
export const inCurrency = ({ currency_id }: Row, rupiah: number) =>
  currency_id === 'IDR' ? rupiah : rupiah / 10_000;

/** Removes floating-point noise. */
export const cents = (amount: number) => Number(amount.toFixed(2));
