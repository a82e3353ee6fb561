import { Text } from 'react-native';
import {
  CREATE_STORE_CURRENCY_ACTION,
  DELETE_STORE_CURRENCY_ACTION,
  GET_CURRENCY_ACTION,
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
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { TextStyles } from '@/theme';
import { toMoney } from '@/utils';

export type CurrencyOption = { id: string; value: string };

export const currencyText = ({ name, id }: Currency) => `${name} (${id})`;

type Props = {
  /** The store's base currency. */
  base: CurrencyOption;
  currencies: LoadedRecord<Currency[]>;
  /** Undefined when adding a rate. */
  rate?: StoreCurrencyRecord;
  onClose: () => void;
};

type Rate = { currency: CurrencyOption; exchange_rate: number | string };

const rateOf = ({ currency_id, currency_name, exchange_rate }: StoreCurrencyRecord): Rate => ({
  currency: { id: currency_id, value: currency_name },
  exchange_rate,
});

const rateBody = ({ currency, exchange_rate }: Rate) => ({ currency_id: currency.id, exchange_rate });

const saveRate = update(UPDATE_STORE_CURRENCY_ACTION, {
  read: (id: Id) => readRow(GET_CURRENCY_ACTION, id),
  values: rateOf,
  body: rateBody,
});

export function RateForm({ base, currencies, rate, onClose }: Props) {
  const draft = useDraft(rate ? rateOf(rate) : { currency: base, exchange_rate: 1 });
  const { currency, exchange_rate } = draft.values;

  const save = () => (rate ? saveRate(draft, rate.id) : CREATE_STORE_CURRENCY_ACTION(rateBody(draft.values)));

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
          textOf={currencyText}
          value={currency}
          onChange={({ id, value }) => draft.set({ currency: { id, value } })}
        />
      )}
      <Input
        decimal
        prefixDecimal={10}
        isUngrouped
        title={language.exchangeRate}
        leftPlaceholder={`1 ${base.id} =`}
        rightPlaceholder={currency.id}
        {...draft.text('exchange_rate')}
      />
      <Text style={TextStyles.regular14GreyDark}>
        1 {base.value} = {toMoney(exchange_rate, 10)} {currency.value}
      </Text>
      {rate && (
        <DeleteRecord
          question={language.exchange_del_confirm}
          onDelete={() => DELETE_STORE_CURRENCY_ACTION(rate.id)}
          onDeleted={onClose}
        />
      )}
    </SheetForm>
  );
}
