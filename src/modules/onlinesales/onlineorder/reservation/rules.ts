import type { OnlineOrderReservationRecord } from '@/actions/ServiceFacade';
import { counted, language } from '@/languages';
import { hoursAndMinutes, sameId, toMoney, tryParseInt } from '@/utils';

type Rules = OnlineOrderReservationRecord;

export const inMinutes = ({ maximum_time_for_reservation_type: unit }: Rules) => Number(unit) === 1;

/** "1 month 15 days", or "1 hour 30 minutes"; empty for none. */
export function limitText(rules: Rules) {
  const value = tryParseInt(rules.maximum_time_for_reservation);
  if (inMinutes(rules)) return value > 0 ? hoursAndMinutes(value) : '';
  const [months, days] = [Math.floor(value / 30), value % 30];
  return [months > 0 && counted(months, 'month'), days > 0 && counted(days, 'day')].filter(Boolean).join(' ');
}

/** Prepayment terms of a reservation. */
export const termOptions = () => {
  const { none, partly, fully } = language.ordering;
  return [
    { id: 1, value: none },
    { id: 2, value: partly },
    { id: 3, value: fully },
  ];
};

export const PARTLY = 2;

export const paymentTermsOf = ({ reservation_payment_terms: terms }: Rules) =>
  termOptions().find(({ id }) => sameId(id, terms))?.value;

export const isPercent = (rules: Rules) => String(rules.reservation_payment_terms_amount_type) === '1';

export function advanceText(rules: Rules, currency: string) {
  if (!sameId(rules.reservation_payment_terms, PARTLY)) return '';
  const amount = toMoney(rules.reservation_payment_terms_amount ?? 0);
  return isPercent(rules) ? `${amount}%` : `${currency} ${amount}`;
}
