import { Text } from 'react-native';
import {
  CREATE_STORE_CURRENCY_ACTION,
  DELETE_STORE_CURRENCY_ACTION,
  UPDATE_STORE_CURRENCY_ACTION,
  type Currency,
  type StoreCurrencyRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  Input,
  RowsField,
  SheetForm,
  useDraft,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { toMoney } from '@/utils';

export type CurrencyOption = { id: string; value: string };

type Props = {
  /** The store's base currency. */
  base: CurrencyOption;
  currencies: LoadedRecord<Currency[]>;
  textOf: (currency: Currency) => string;
  /** Undefined when adding a rate. */
  rate?: StoreCurrencyRecord;
  onClose: () => void;
  onChanged: () => void;
};

export function RateForm({ base, currencies, textOf, rate, onClose, onChanged }: Props) {
  const draft = useDraft({
    currency: rate ? { id: rate.currency_id, value: rate.currency_name } : base,
    exchange_rate: rate?.exchange_rate ?? 1,
  });
  const { currency, exchange_rate } = draft.values;

  async function save() {
    const body = { currency_id: currency.id, exchange_rate };
    const result = rate
      ? await UPDATE_STORE_CURRENCY_ACTION(body, rate.id)
      : await CREATE_STORE_CURRENCY_ACTION(body);
    if (result.status) onChanged();
    return result;
  }

  return (
    <SheetForm
      title={`${rate ? language.edit : language.add} ${language.exchangeRate.toLowerCase()}`}
      onSave={save}
      onClose={onClose}
    >
      {!rate && (
        <RowsField
          title={language.currency}
          rows={currencies}
          textOf={textOf}
          value={currency}
          onChange={({ id, value }) => draft.set({ currency: { id, value } })}
        />
      )}
      <Input
        decimal
        prefixDecimal={10}
        title={language.exchangeRate}
        leftPlaceholder={`1 ${base.id} =`}
        rightPlaceholder={currency.id}
        value={exchange_rate}
        onChangeText={(typed) => draft.set({ exchange_rate: typed })}
      />
      <Text style={TextStyles.regular14GreyDark}>
        1 {base.value} = {toMoney(exchange_rate, 10)} {currency.value}
      </Text>
      {rate && (
        <DeleteRecord
          question={language.exchange_del_confirm}
          onDelete={() => DELETE_STORE_CURRENCY_ACTION(rate.id)}
          reload={onChanged}
          onDeleted={onClose}
        />
      )}
    </SheetForm>
  );
}
