/*
 * Puts the stored reservation rules into words and answers small questions about their codes, for
 * the page and for its forms. Codes are compared after conversion or through `sameId`, so a number
 * and its text form can both match.
 */
import type { OnlineOrderReservationRecord } from '@/actions/ServiceFacade';
import { counted, language } from '@/languages';
import { sameId, toMoney, tryParseInt } from '@/utils';

type Rules = OnlineOrderReservationRecord;

export const inMinutes = ({
  maximum_time_for_reservation_type: unit,
}: Pick<Rules, 'maximum_time_for_reservation_type'>) => Number(unit) === 1;

/** "1 month 15 days", or "1 hour 30 minutes"; empty for none. */
export function limitText(
  rules: Pick<Rules, 'maximum_time_for_reservation' | 'maximum_time_for_reservation_type'>,
) {
  // A stored 90 in minutes splits into 1 hour and 30 minutes; 45 in days splits into 1 month and
  // 15 days, a month counting as 30. A part that is zero is left out, so 60 minutes gives the hour
  // alone.
  const value = tryParseInt(rules.maximum_time_for_reservation);
  const [size, big, small] = inMinutes(rules)
    ? ([60, 'hours', 'minutes'] as const)
    : ([30, 'month', 'day'] as const);
  const [whole, rest] = [Math.floor(value / size), value % size];
  return [whole > 0 && counted(whole, big), rest > 0 && counted(rest, small)].filter(Boolean).join(' ');
}

/** What guests pay when they reserve. */
export const termOptions = () => {
  // Read at the call and not when the module loads, so the texts are those of the language at that
  // moment.
  const { none, partly, fully } = language.ordering;
  return [
    { id: 1, value: none },
    { id: 2, value: partly },
    { id: 3, value: fully },
  ];
};

/**
 * Must stay the id of `partly` in `termOptions`, since `advanceText` shows an amount for this
 * choice alone.
 */
export const PARTLY = 2;

export const termsOf = ({ reservation_payment_terms: terms }: Pick<Rules, 'reservation_payment_terms'>) =>
  termOptions().find(({ id }) => sameId(id, terms))?.value;

export const isPercent = (rules: Pick<Rules, 'reservation_payment_terms_amount_type'>) =>
  String(rules.reservation_payment_terms_amount_type) === '1';

export function advanceText(rules: Rules, currency: string) {
  if (!sameId(rules.reservation_payment_terms, PARTLY)) return '';
  // Formatted without a currency, because the same number may be followed by a percent sign
  // instead.
  const amount = toMoney(rules.reservation_payment_terms_amount ?? 0);
  return isPercent(rules) ? `${amount}%` : `${currency} ${amount}`;
}
