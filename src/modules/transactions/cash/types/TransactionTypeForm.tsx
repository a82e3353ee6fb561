import { useState } from 'react';
import { ADD_TRANSACTION_TYPE_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, Input, SwitchBar } from '@/components/SharedComponents';
import { language } from '@/languages';
import { CASH_KINDS } from '../KindBadge';

export function TransactionTypeForm() {
  const [kind, setKind] = useState(0);
  const [name, setName] = useState('');
  const save = () => ADD_TRANSACTION_TYPE_ACTION({ type: CASH_KINDS[kind] ?? 'I', name });
  return (
    <FormScreen onSave={name ? save : undefined}>
      <SwitchBar
        title={language.type}
        bars={[language.income, language.expense]}
        index={kind}
        onChange={setKind}
      />
      <Input title={language.name} value={name} onChangeText={setName} />
    </FormScreen>
  );
}
