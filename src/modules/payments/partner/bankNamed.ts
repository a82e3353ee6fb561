import type { BankRecord } from '@/actions/ServiceFacade';

// Accounts and the bank list spell the same name with different dashes and case.
const normalize = (name: string | null) => (name ?? '').toLowerCase().replaceAll('–', '-');

/** An exact match wins: "Bank Jago" must not move the payout to "Bank Jago Syariah". */
export function bankNamed(banks: readonly BankRecord[], stored?: string | null) {
  if (!stored) return undefined;
  const wanted = normalize(stored);
  return (
    banks.find(({ name }) => normalize(name) === wanted) ??
    banks.find(({ name }) => normalize(name).includes(wanted))
  );
}
