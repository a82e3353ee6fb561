import { useState } from 'react';
import {
  GET_PPOB_BANK_ACCOUNT_ACTION,
  mayBeBooked,
  PPOB_CHANGE_BANK_ACTION,
  PPOB_WITHDRAW_ACTION,
  type PPOBBankAccount,
} from '@/actions/ServiceFacade';
import {
  CheckBox,
  FormScreen,
  Input,
  ModalAuthPassword,
  useRecord,
  useStack,
  useUnsaved,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { icBankStatic } from '@/theme';
import { parseSeparator } from '@/utils';
import { Points, useBalance } from './Points';
import { NoResponseNotice } from './NoResponseNotice';
import { BankPanel, InfoTopUp } from './widgets';

export function PPOBWithdraw() {
  const { navigate, popTo } = useStack('PPOB_NAVIGATOR');
  const balance = useBalance();
  const record = useRecord<Partial<PPOBBankAccount> | null>(() => GET_PPOB_BANK_ACCOUNT_ACTION(), {
    onFocus: true,
  });
  const [nominal, setNominal] = useState(0);
  useUnsaved(nominal > 0);
  const [isAll, setAll] = useState(false);
  const [isLost, setLost] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const { modGlobal, modMarketplace } = language;
  const { bank_id, bank_account_number, ...account } = record.data ?? {};

  function takeAll(all: boolean) {
    setAll(all);
    setNominal(all ? Number(balance.data?.total_saldo) : 0);
  }

  async function withdraw() {
    const result = await PPOB_WITHDRAW_ACTION({ bank_account_id: bank_id ?? '', wd_nominal: nominal });
    if (!result.status) void balance.reload();
    // Clear the amount, so that a second press can't pay it out again.
    if (mayBeBooked(result)) {
      setLost(true);
      takeAll(false);
    }
    return result;
  }

  async function showAccount(password: string) {
    const { status, data } = await PPOB_CHANGE_BANK_ACTION({ password });
    if (status) navigate('PPOB_ACCOUNT_BANK', { data });
    return status;
  }

  return (
    <FormScreen
      saveTitle={modGlobal.disburse}
      onCancel={null}
      question={`${modMarketplace.sureCashOut} ${parseSeparator(String(nominal), 3, '.')} ${modGlobal.pts}?`}
      onSave={bank_account_number && !record.isStale && nominal > 0 ? withdraw : undefined}
      onSaved={() => popTo('PPOB_ACTIVATION')}
    >
      {isLost && <NoResponseNotice />}
      <Points balance={balance} />
      {bank_account_number ? (
        <BankPanel
          record={record}
          smallLeftButtonIcon={icBankStatic}
          mainDescription={account.bank_name}
          subDescription={`${account.bank_owner_name ?? '-'}(*******${String(bank_account_number).slice(-3)})`}
          smallRightButtonIcon="lock"
          smallRightButtonLabel="modGlobal.bankAcc"
          smallRightButtonAction={() => setAsking(true)}
        />
      ) : (
        <BankPanel
          record={record}
          mainDescription={modGlobal.addBankAcc}
          subDescription={modMarketplace.toReceivePointDisbur}
          buttonRight
          smallRightButtonAction={() => navigate('PPOB_ADD_BANK')}
        />
      )}
      <Input
        decimal
        money
        prefixDecimal={0}
        title={modMarketplace.enterDisburAmount}
        rightPlaceholder="pts"
        value={nominal || ''}
        onChangeText={setNominal}
      />
      <CheckBox
        label={modMarketplace.disburAllPoint}
        value={isAll}
        disabled={balance.phase !== 'ready' || balance.isStale}
        onChange={takeAll}
      />
      <InfoTopUp
        info={[`1 ${modGlobal.pts} = 1 Rupiah`, modGlobal.disburMin100K, modGlobal.disburMin100KDesc]}
      />
      <ModalAuthPassword
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        text={modMarketplace.enterPassVerif}
        check={showAccount}
      />
    </FormScreen>
  );
}
