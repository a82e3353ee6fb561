import { useState } from 'react';
import { GET_PARTNER_BANK_ACTION, UPDATE_PARTNER_BANK_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, Notice, usePagedList, useParams, useReturnToList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { AccountInputs, ALL_BANKS, isAccountComplete, type Account } from '../AccountFields';
import { bankNamed } from './bankNamed';

const query = { ...ALL_BANKS, sort_column: 'id', sort_type: 'asc' };

export function BankPartnerForm() {
  const toPartner = useReturnToList('PARTNER_CAPITAL_SCREEN');
  const { isNew = false, data } = useParams('JOIN_PARTNER_NAVIGATOR', 'JOIN_PARTNER_BANK_SCREEN');
  const stored = (!isNew && data) || {};
  const banks = usePagedList(GET_PARTNER_BANK_ACTION, { query });
  const [edits, setEdits] = useState<Partial<Account>>({});
  // Only the bank's name is stored, so look the bank up in the first, unfiltered list.
  if (edits.bank === undefined && banks.phase === 'ready')
    setEdits({ bank: bankNamed(banks.items, stored.bt_bank) ?? null });

  const account: Account = {
    bank: edits.bank ?? null,
    branch: edits.branch ?? stored.bt_branch_code ?? '',
    accountName: edits.accountName ?? stored.bt_account_name ?? '',
    accountNo: edits.accountNo ?? stored.bt_account_no ?? '',
  };
  const save = () =>
    UPDATE_PARTNER_BANK_ACTION(
      {
        bt_bank: account.bank?.name,
        bt_account_no: account.accountNo,
        bt_account_name: account.accountName,
        bt_branch_code: account.branch,
      },
      isNew,
    );

  return (
    <FormScreen
      record={{ phase: edits.bank === undefined ? banks.phase : 'ready', reload: banks.retry }}
      check={() => (isAccountComplete(account) ? undefined : language.modDigitalPay.completeFormContinue)}
      onSave={save}
      onSaved={toPartner}
    >
      <Notice text={language.modPartner.makeSurePass} />
      <AccountInputs
        banks={banks}
        account={account}
        onChange={(change) => setEdits((before) => ({ ...before, ...change }))}
      />
    </FormScreen>
  );
}
