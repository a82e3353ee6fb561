import type { BankRecord } from '@/actions/ServiceFacade';
import { Input, InputList, pickFrom, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';

/** Where the money of a store goes. */
export type Account = { bank: BankRecord | null; branch: string; accountName: string; accountNo: string };

export const noAccount: Account = { bank: null, branch: '', accountName: '', accountNo: '' };

export const isAccountComplete = ({ bank, branch, accountName, accountNo }: Account) =>
  Boolean(bank && branch && accountName && accountNo);

type Props = {
  readBanks: Parameters<typeof usePagedList<BankRecord>>[0];
  account: Account;
  onChange: (change: Partial<Account>) => void;
  /** How the field for the holder's name is headed. */
  holder?: string;
};

const query = { per_page: 999 };

export function AccountFields({ readBanks, account, onChange, holder = language.modGlobal.accName }: Props) {
  const banks = usePagedList(readBanks, { query });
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
      <Input title={holder} value={accountName} onChangeText={(text) => onChange({ accountName: text })} />
      <Input
        title={modGlobal.accNumber}
        keyboardType="numeric"
        value={accountNo}
        onChangeText={(text) => onChange({ accountNo: text })}
      />
    </>
  );
}
