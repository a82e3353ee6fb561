import { useState } from 'react';
import { ADD_POS_PAYMENT_MODE_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, useDraft } from '@/components/SharedComponents';
import type { Id } from '@/state/records';
import { PaymentFields, paymentOf, TypeField } from './fields';

export function PaymentForm() {
  const [payment_type_id, setType] = useState<Id>();
  const draft = useDraft(paymentOf({}));
  const isReady = payment_type_id !== undefined && draft.values.name !== '';
  return (
    <FormScreen
      onSave={isReady ? () => ADD_POS_PAYMENT_MODE_ACTION({ payment_type_id, ...draft.values }) : undefined}
    >
      <TypeField value={payment_type_id} onChange={setType} />
      <PaymentFields draft={draft} />
    </FormScreen>
  );
}
