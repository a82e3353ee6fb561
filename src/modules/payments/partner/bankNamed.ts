import type { BankRecord } from '@/actions/ServiceFacade';

// Accounts and the bank list spell the same name with different dashes and case.
const normalize = (name: string | null) => (name ?? '').toLowerCase().replaceAll('–', '-');

/** An exact match, or the only similar one: "Bank Jago" must not move the payout to "Bank Jago Syariah". */
export function bankNamed(banks: readonly BankRecord[], stored?: string | null) {
  if (!stored) return undefined;
  const wanted = normalize(stored);
  const similar = banks.filter(({ name }) => normalize(name).includes(wanted));
  return (
    similar.find(({ name }) => normalize(name) === wanted) ?? (similar.length === 1 ? similar[0] : undefined)
  );
}
