import { useState } from 'react';
import { View } from 'react-native';
import {
  ADD_DAILY_CASH_ACTION,
  GET_DAILY_CASH_CASHIER_ACTION,
  GET_DAILY_CASH_SHIFT_ACTION,
  type NamedOption,
} from '@/actions/ServiceFacade';
import {
  Chips,
  FindMany,
  FormScreen,
  Input,
  LookupField,
  type ListOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale, sameId } from '@/utils';

/** Sets today's opening cash for one or more cashiers of a shift. */
export function DailyCashForm() {
  const [cashiers, setCashiers] = useState<NamedOption[]>([]);
  const [shift, setShift] = useState<NamedOption & { value: string }>();
  const [amount, setAmount] = useState(0);

  const remove = (gone: ListOption) => setCashiers(cashiers.filter(({ id }) => !sameId(id, gone.id)));

  const save = (shift_id: NamedOption['id']) =>
    ADD_DAILY_CASH_ACTION({
      cashier_ids: cashiers.map(({ id }) => id).join(','),
      cash_date: formatWithLocale(),
      shift_id,
      begin_amount: amount,
    });

  return (
    <FormScreen onSave={cashiers.length && shift ? () => save(shift.id) : undefined}>
      <View>
        <FindMany
          hasNoChips
          title={language.cashier}
          read={GET_DAILY_CASH_CASHIER_ACTION}
          query={{ search: '' }}
          debounceMs={350}
          textOf={({ name }) => name}
          picked={cashiers}
          onPick={setCashiers}
        />
        <Chips
          chosen={cashiers.map(({ id, name }) => ({ id, value: name }))}
          onRemove={cashiers.length > 1 ? remove : undefined}
        />
      </View>
      <LookupField<NamedOption>
        title={language.shift}
        value={shift}
        read={() => GET_DAILY_CASH_SHIFT_ACTION()}
        textOf={({ name }) => name}
        empty={language.modAttend.noShift}
        onChange={setShift}
      />
      <Input title={language.initialCash} decimal currency value={amount} onChangeText={setAmount} />
    </FormScreen>
  );
}
