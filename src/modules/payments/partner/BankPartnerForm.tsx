import { useState } from 'react';
import {
  GET_PARTNER_BANK_ACTION,
  UPDATE_PARTNER_BANK_ACTION,
  type BankRecord,
} from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  InputList,
  Notice,
  pickFrom,
  useDraft,
  usePagedList,
  useParams,
  useReturnToList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { bankNamed } from './bankNamed';

const query = { per_page: 999, sort_column: 'id', sort_type: 'asc' };

/** The account that takes the partner's commission. */
export function BankPartnerForm() {
  const toPartner = useReturnToList('PARTNER_CAPITAL_SCREEN');
  const { isNew = false, data = {} } = useParams('JOIN_PARTNER_NAVIGATOR', 'JOIN_PARTNER_BANK_SCREEN');
  const banks = usePagedList(GET_PARTNER_BANK_ACTION, { query });
  const [bank, setBank] = useState<BankRecord | null>();
  // The stored account only has a name; the first list tells which bank that is.
  if (bank === undefined && banks.phase === 'ready')
    setBank((!isNew && bankNamed(banks.items, data.bt_bank)) || null);
  const { bt_account_no = null, bt_account_name = null, bt_branch_code = null } = isNew ? {} : data;
  const draft = useDraft({ bt_account_no, bt_account_name, bt_branch_code });
  const { modGlobal, modPartner } = language;
  return (
    <FormScreen
      record={{ phase: bank === undefined ? banks.phase : 'ready', reload: banks.retry }}
      onSave={() => UPDATE_PARTNER_BANK_ACTION({ bt_bank: bank?.name, ...draft.values }, isNew)}
      onSaved={toPartner}
    >
      <Notice text={modPartner.makeSurePass} />
      <InputList
        title={modGlobal.bankName}
        {...pickFrom(banks)}
        value={bank && { id: bank.id, value: bank.name }}
        onChange={setBank}
      />
      <Input title={modGlobal.branch} {...draft.text('bt_branch_code')} />
      <Input title={modGlobal.accName} {...draft.text('bt_account_name')} />
      <Input title={modGlobal.accNumber} keyboardType="numeric" {...draft.text('bt_account_no')} />
    </FormScreen>
  );
}
