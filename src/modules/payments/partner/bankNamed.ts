import type { BankRecord } from '@/actions/ServiceFacade';

/** Accounts and the list of banks write the same name with different dashes and letters. */
const plain = (name: string) => name.toLowerCase().replaceAll('–', '-');

/** The bank that a stored account means. */
export const bankNamed = (banks: readonly BankRecord[], stored?: string | null) =>
  stored ? banks.find(({ name }) => plain(name).includes(plain(stored))) : undefined;
