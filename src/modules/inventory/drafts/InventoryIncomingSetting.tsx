import {
  GET_INVENTORY_INCOMING_CASHBANK_ACTION,
  GET_INVENTORY_INCOMING_SETTING_ACTION,
  UPDATE_INVENTORY_INCOMING_SETTING_ACTION,
  type CashAccount,
  type IncomingStockSetting,
} from '@/actions/ServiceFacade';
import { FormScreen, RowsField, SwitchBar, useDraft, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';

const nameOf = ({ account_no, account_name }: Pick<IncomingStockSetting, 'account_no' | 'account_name'>) =>
  [account_no, account_name].filter(Boolean).join(' ');

const BOUGHT = 1;
const CAPITAL = 2;

/** Neither of these two if the setting was never made. */
const modeOf = ({ purchase_or_capital }: Partial<IncomingStockSetting>) =>
  Number(purchase_or_capital ?? BOUGHT);

const saveSetting = update(UPDATE_INVENTORY_INCOMING_SETTING_ACTION, {
  read: () => GET_INVENTORY_INCOMING_SETTING_ACTION(),
  values: (setting): Partial<IncomingStockSetting> => setting,
  body: (setting) => ({
    purchase_or_capital: setting.purchase_or_capital ?? BOUGHT,
    account_id: modeOf(setting) === CAPITAL ? 0 : setting.account_id || undefined,
  }),
  choices: [['purchase_or_capital', 'account_id']],
});

export function InventoryIncomingSetting() {
  const record = useRecord<IncomingStockSetting>(GET_INVENTORY_INCOMING_SETTING_ACTION, { onFocus: true });
  const accounts = useRecord<CashAccount[]>(GET_INVENTORY_INCOMING_CASHBANK_ACTION);
  const draft = useDraft<Partial<IncomingStockSetting>>(record.data ?? {});
  const { values, set } = draft;
  const { account_id } = values;

  return (
    <FormScreen record={record} onSave={() => saveSetting(draft)}>
      <SwitchBar
        title={language.modInventory.makeIncomingStockAs}
        bars={[language.modGlobal.purchase, language.modInventory.additionalCapital]}
        index={modeOf(values) === CAPITAL ? 1 : 0}
        onChange={(index, byUser) => byUser && set({ purchase_or_capital: index === 1 ? CAPITAL : BOUGHT })}
      />
      {modeOf(values) === BOUGHT && (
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
