import { useState } from 'react';
import { Text } from 'react-native';
import { CREATE_BANK_ACTION, GET_BANK_ACTION, type SettlementBankRecord } from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  LookupField,
  Modal,
  Notice,
  SheetForm,
  useDraft,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { TextStyles } from '@/theme';

const empty = {
  bank: undefined as (SettlementBankRecord & { value: string }) | undefined,
  bank_account_branch: '',
  bank_account_name: '',
  bank_account_no: '',
};

/** Names the account that the store is paid on. Afterwards only a letter can change it. */
export function AddBankAccount() {
  const { goBack } = useStack('SETTLEMENT_NAVIGATOR');
  const draft = useDraft(empty);
  const { bank, ...account } = draft.values;
  const [isAsking, setAsking] = useState(false);
  const [password, setPassword] = useState('');
  const { modGlobal, modSettlement } = language;

  async function apply() {
    if (bank && Object.values(account).every(Boolean)) setAsking(true);
    else toast.error(modSettlement.filledMessage);
    return { status: false };
  }

  async function save() {
    const result = await CREATE_BANK_ACTION({ bank_swift_id: bank?.id ?? '', ...account, password });
    if (result.status) goBack();
    else setPassword('');
    return result;
  }

  function cancel() {
    setPassword('');
    setAsking(false);
  }

  return (
    <FormScreen saveTitle={modGlobal.apply} onSave={apply}>
      <Notice text={modSettlement.nameNoSure} />
      <LookupField<SettlementBankRecord>
        title={modGlobal.bankName}
        value={bank}
        read={() => GET_BANK_ACTION()}
        textOf={({ name }) => name}
        onChange={(chosen) => draft.set({ bank: chosen })}
      />
      <Input title={modGlobal.branch} {...draft.text('bank_account_branch')} />
      <Input title={modGlobal.accOwnerName} {...draft.text('bank_account_name')} />
      <Input title={modGlobal.accNumber2} keyboardType="numeric" {...draft.text('bank_account_no')} />
      <Modal isVisible={isAsking} onClose={cancel} backdropOpacity={0.4}>
        <SheetForm title={modSettlement.confirmData} onClose={cancel} onSave={password ? save : undefined}>
          <Text style={TextStyles.regular}>{modSettlement.pasConfirm}</Text>
          <Input
            secure
            title={language.password}
            placeholder={language.password}
            value={password}
            onChangeText={setPassword}
            autoComplete="current-password"
          />
        </SheetForm>
      </Modal>
    </FormScreen>
  );
}
