import type { BankRecord, ListQuery } from '@/actions/ServiceFacade';
import { Input, InputList, pickFrom, usePagedList, type PagedList } from '@/components/SharedComponents';
import { language } from '@/languages';

export type Account = { bank: BankRecord | null; branch: string; accountName: string; accountNo: string };

export const noAccount: Account = { bank: null, branch: '', accountName: '', accountNo: '' };

export const isAccountComplete = ({ bank, branch, accountName, accountNo }: Account) =>
  Boolean(bank && branch && accountName && accountNo);

/** The query that fetches a bank list in one page. */
export const ALL_BANKS = { per_page: 999 };

type InputProps = {
  account: Account;
  onChange: (change: Partial<Account>) => void;
  /** The title of the account holder's field. */
  holder?: string;
};

type Props = InputProps & {
  readBanks: Parameters<typeof usePagedList<BankRecord>>[0];
  bankQuery?: ListQuery;
};

export function AccountFields({ readBanks, bankQuery, ...inputs }: Props) {
  const banks = usePagedList(readBanks, { query: bankQuery });
  return <AccountInputs banks={banks} {...inputs} />;
}

/** For a form that needs the bank list itself. */
export function AccountInputs({
  banks,
  account,
  onChange,
  holder,
}: InputProps & { banks: PagedList<BankRecord> }) {
  const { bank, branch, accountName, accountNo } = account;
  const { modGlobal } = language;
  return (
    <>
      <InputList
        title={modGlobal.bankName}
        {...pickFrom(banks)}
        value={bank && { id: bank.id, value: bank.name }}
        onChange={({ id, name }) => onChange({ bank: { id, name } })}
      />
      <Input title={modGlobal.branch} value={branch} onChangeText={(text) => onChange({ branch: text })} />
      <Input
        title={holder ?? modGlobal.accName}
        value={accountName}
        onChangeText={(text) => onChange({ accountName: text })}
      />
      <Input
        title={modGlobal.accNumber}
        keyboardType="numeric"
        value={accountNo}
        onChangeText={(text) => onChange({ accountNo: text })}
      />
    </>
  );
}
