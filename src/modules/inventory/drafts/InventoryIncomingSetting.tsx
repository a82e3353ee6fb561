import {
  GET_INVENTORY_INCOMING_CASHBANK_ACTION,
  GET_INVENTORY_INCOMING_SETTING_ACTION,
  UPDATE_INVENTORY_INCOMING_SETTING_ACTION,
  type CashAccount,
  type IncomingStockSetting,
} from '@/actions/ServiceFacade';
import { FormScreen, RowsField, SwitchBar, useDraft, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';

const nameOf = ({ account_no, account_name }: Pick<IncomingStockSetting, 'account_no' | 'account_name'>) =>
  [account_no, account_name].filter(Boolean).join(' ');

const BOUGHT = 1;
const CAPITAL = 2;

export function InventoryIncomingSetting() {
  const record = useRecord<IncomingStockSetting>(GET_INVENTORY_INCOMING_SETTING_ACTION, { onFocus: true });
  const accounts = useRecord<CashAccount[]>(GET_INVENTORY_INCOMING_CASHBANK_ACTION);
  const { values, set } = useDraft<Partial<IncomingStockSetting>>(record.data ?? {});
  const { account_id } = values;
  const purchase_or_capital = values.purchase_or_capital ?? BOUGHT;
  const isCapital = Number(purchase_or_capital) === CAPITAL;

  const save = () =>
    UPDATE_INVENTORY_INCOMING_SETTING_ACTION({
      purchase_or_capital,
      account_id: isCapital ? 0 : account_id || undefined,
    });

  return (
    <FormScreen record={record} onSave={save}>
      <SwitchBar
        title={language.modInventory.makeIncomingStockAs}
        bars={[language.modGlobal.purchase, language.modInventory.additionalCapital]}
        index={isCapital ? 1 : 0}
        onChange={(index, byUser) => byUser && set({ purchase_or_capital: index === 1 ? CAPITAL : BOUGHT })}
      />
      {Number(purchase_or_capital) === BOUGHT && (
        <RowsField
          title={language.modInventory.defaultPayAcc}
          value={account_id ? { id: account_id, value: nameOf(values) } : null}
          rows={accounts}
          textOf={nameOf}
          onChange={({ id, account_no, account_name }) => set({ account_id: id, account_no, account_name })}
        />
      )}
    </FormScreen>
  );
}
