import { GET_PURCHASE_PAYMENT_JOURNAL_ACTION, type PaymentAccount } from '@/actions/ServiceFacade';
import { RowsField, useRecord, type ListOption, type LoadedRecord } from '@/components/SharedComponents';

const accountText = ({ account_no, account_name }: PaymentAccount) =>
  [account_no, account_name].filter(Boolean).join(' ') || '-';

/** The ledger accounts available for payments and refunds. */
export const useAccounts = () =>
  useRecord<PaymentAccount[]>(() => GET_PURCHASE_PAYMENT_JOURNAL_ACTION({ per_page: 1000 }));

type Props = {
  title: string;
  accounts: LoadedRecord<PaymentAccount[]>;
  value?: ListOption;
  onChange: (account: ListOption) => void;
};

export const AccountField = ({ title, accounts, value, onChange }: Props) => (
  <RowsField
    title={title}
    rows={accounts}
    textOf={accountText}
    value={value}
    onChange={({ id, value: text }) => onChange({ id, value: text })}
  />
);
