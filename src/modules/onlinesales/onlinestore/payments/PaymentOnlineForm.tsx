import { useState } from 'react';
import { ADD_ONLINE_PAYMENT_MODE_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, paymentBody, paymentValues, useDraft } from '@/components/SharedComponents';
import { useSelectedStore } from '@/state/hooks';
import { PaymentOnlineFields } from './fields';

export function PaymentOnlineForm() {
  const pp_currency_id = useSelectedStore().currency_id;
  const [kind, setKind] = useState('BT');
  const draft = useDraft(paymentValues({ pp_currency_id }));
  // Only the create request uses a per-kind field name for the alias.
  const alias = kind === 'CO' ? 'cd_name' : 'vt_name';
  return (
    <FormScreen onSave={() => ADD_ONLINE_PAYMENT_MODE_ACTION(paymentBody(kind, draft.values, alias))}>
      <PaymentOnlineFields kind={kind} onKind={setKind} draft={draft} />
    </FormScreen>
  );
}
