/*
 * Converts a deposit programme between the service's record and the values a form edits.
 * newProgramme gives the starting values and also the type; programmeOf fills gaps in a record,
 * programmeError checks the values and programmeBody prepares them for sending.
 */
import type { DepositProgrammeRecord } from '@/actions/ServiceFacade';
import { counted, language } from '@/languages';
import { toFlag, tryParseInt } from '@/utils';

export const newProgramme = {
  name: '',
  earned_amount: 0,
  payable_amount: 0,
  is_active: 1,
  no_expiry: 1,
  up_to_days: 1,
  show_in_pos: 1,
};

export type Programme = typeof newProgramme;

/**
 * An amount that is missing or no number becomes 0, which programmeError rejects later. A validity
 * below one day is raised to 1.
 */
export const programmeOf = (record: DepositProgrammeRecord): Programme => ({
  name: record.name ?? '',
  earned_amount: Number(record.earned_amount) || 0,
  payable_amount: Number(record.payable_amount) || 0,
  is_active: toFlag(record.is_active),
  no_expiry: toFlag(record.no_expiry),
  up_to_days: Math.max(1, tryParseInt(record.up_to_days)),
  show_in_pos: toFlag(record.show_in_pos),
});

/** The service expects the flags as strings. */
export const programmeBody = ({ is_active, no_expiry, show_in_pos, ...values }: Programme) => ({
  ...values,
  no_expiry: String(no_expiry),
  show_in_pos: String(show_in_pos),
  is_active: String(is_active),
});

/**
 * A name of blanks counts as empty, and an amount of 0 as not filled in.
 */
export function programmeError({ name, earned_amount, payable_amount }: Programme) {
  if (!name.trim()) return language.modGlobal.allFieldsRq;
  return earned_amount && payable_amount ? undefined : language.modDeposit.nominalDepoWarn;
}

/** 45 days as "1 month 15 days"; empty below a month. */
export function monthsText(days: number) {
  // A month is taken as 30 days, so 60 gives two months and no rest.
  if (days < 30) return '';
  const rest = days % 30;
  const months = counted(Math.floor(days / 30), 'month');
  return rest ? `${months} ${counted(rest, 'day')}` : months;
}
