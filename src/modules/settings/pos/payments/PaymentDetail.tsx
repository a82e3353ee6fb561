import {
  DELETE_POS_PAYMENT_MODE_ACTION,
  GET_POS_PAYMENT_MODE_ACTION,
  UPDATE_POS_PAYMENT_MODE_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, saveLatest, useDraft, useParams } from '@/components/SharedComponents';
import { readRow } from '@/services/factories';
import { isOn } from '@/utils';
import { PaymentFields, paymentOf, TypeField } from './fields';

export function PaymentDetail() {
  const { id, ...mode } = useParams('POS_NAVIGATOR', 'DETAIL_PAYMENT_SCREEN');
  const draft = useDraft(paymentOf(mode));
  const save = () =>
    saveLatest(
      () => readRow(GET_POS_PAYMENT_MODE_ACTION({ per_page: 1000 }), id),
      (latest) => UPDATE_POS_PAYMENT_MODE_ACTION(draft.over(paymentOf(latest)), id),
    );
  const isLocked = !isOn(mode.editable);
  return (
    <FormScreen isLocked={isLocked} onSave={draft.isChanged && draft.values.name ? save : undefined}>
      <TypeField value={mode.payment_type_id} />
      <PaymentFields draft={draft} disabled={isLocked} />
      <DeleteRecord onDelete={() => DELETE_POS_PAYMENT_MODE_ACTION(id)} />
    </FormScreen>
  );
}
