import { useState } from 'react';
import { GET_PARTNER_BANK_ACTION, UPDATE_PARTNER_BANK_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, Notice, usePagedList, useParams, useReturnToList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { AccountInputs, ALL_BANKS, type Account } from '../AccountFields';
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

  const body = {
    bt_bank: edits.bank?.name,
    bt_account_no: edits.accountNo ?? stored.bt_account_no ?? null,
    bt_account_name: edits.accountName ?? stored.bt_account_name ?? null,
    bt_branch_code: edits.branch ?? stored.bt_branch_code ?? null,
  };

  return (
    <FormScreen
      record={{ phase: edits.bank === undefined ? banks.phase : 'ready', reload: banks.retry }}
      onSave={() => UPDATE_PARTNER_BANK_ACTION(body, isNew)}
      onSaved={toPartner}
    >
      <Notice text={language.modPartner.makeSurePass} />
      <AccountInputs
        banks={banks}
        account={{
          bank: edits.bank ?? null,
          branch: body.bt_branch_code ?? '',
          accountName: body.bt_account_name ?? '',
          accountNo: body.bt_account_no ?? '',
        }}
        onChange={(change) => setEdits((before) => ({ ...before, ...change }))}
      />
    </FormScreen>
  );
}
