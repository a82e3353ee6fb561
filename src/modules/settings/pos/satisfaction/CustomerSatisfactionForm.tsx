import { useState } from 'react';
import {
  ADD_SATISFACTION_MEASURE_ACTION,
  DELETE_SATISFACTION_MEASURE_ACTION,
  UPDATE_SATISFACTION_MEASURE_ACTION,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Input,
  SwitchLabel,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { toFlag } from '@/utils';

type FieldProps = { value: string; onChangeText: (name: string) => void };

const NameField = (field: FieldProps) => (
  <Input title={language.customer_satisfaction_name} desc={language.max32Char} maxLength={32} {...field} />
);

export function CustomerSatisfactionForm() {
  const [name, setName] = useState('');
  return (
    <FormScreen onSave={name ? () => ADD_SATISFACTION_MEASURE_ACTION({ name }) : undefined}>
      <NameField value={name} onChangeText={setName} />
    </FormScreen>
  );
}

export function CustomerSatisfactionDetail() {
  const { id, ...measure } = useParams('POS_NAVIGATOR', 'DETAIL_CUSTOMER_SATISFACTION_SCREEN');
  const draft = useDraft({
    is_enable: toFlag(measure.is_enable),
    name: measure.name ?? '',
  });
  const isNamed = draft.values.name !== '';
  return (
    <FormScreen onSave={isNamed ? () => UPDATE_SATISFACTION_MEASURE_ACTION(draft.values, id) : undefined}>
      <NameField {...draft.text('name')} />
      <SwitchLabel label={language.show_customer_satisfaction_input} {...draft.flag('is_enable')} />
      <DeleteRecord onDelete={isNamed ? () => DELETE_SATISFACTION_MEASURE_ACTION(id) : undefined} />
    </FormScreen>
  );
}
