import {
  DELETE_POS_PAYMENT_MODE_ACTION,
  GET_POS_PAYMENT_MODE_ACTION,
  UPDATE_POS_PAYMENT_MODE_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, useDraft, useParams } from '@/components/SharedComponents';
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { isOn } from '@/utils';
import { PaymentFields, paymentOf, TypeField } from './fields';

const savePayment = update(UPDATE_POS_PAYMENT_MODE_ACTION, {
  read: (id: Id) => readRow(GET_POS_PAYMENT_MODE_ACTION, id),
  values: paymentOf,
});

export function PaymentDetail() {
  const { id, ...mode } = useParams('POS_NAVIGATOR', 'DETAIL_PAYMENT_SCREEN');
  const draft = useDraft(paymentOf(mode));
  const isLocked = !isOn(mode.editable);
  return (
    <FormScreen isLocked={isLocked} onSave={draft.isChanged ? () => savePayment(draft, id) : undefined}>
      <TypeField value={mode.payment_type_id} />
      <PaymentFields draft={draft} disabled={isLocked} />
      <DeleteRecord onDelete={() => DELETE_POS_PAYMENT_MODE_ACTION(id)} />
    </FormScreen>
  );
}
