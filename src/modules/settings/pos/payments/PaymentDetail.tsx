import { DELETE_POS_PAYMENT_MODE_ACTION, UPDATE_POS_PAYMENT_MODE_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, useDraft, useParams } from '@/components/SharedComponents';
import { isOn } from '@/utils';
import { PaymentFields, TypeField } from './fields';

export function PaymentDetail() {
  const { id, ...mode } = useParams('POS_NAVIGATOR', 'DETAIL_PAYMENT_SCREEN');
  const draft = useDraft({
    name: mode.name ?? '',
    extra_charge_name: mode.extra_charge_name ?? '',
    extra_charge_percent: Number(mode.extra_charge_percent) || 0,
  });
  const isLocked = !isOn(mode.editable);
  return (
    <FormScreen
      isLocked={isLocked}
      onSave={draft.isChanged ? () => UPDATE_POS_PAYMENT_MODE_ACTION(draft.values, id) : undefined}
    >
      <TypeField value={mode.payment_type_id} />
      <PaymentFields draft={draft} disabled={isLocked} />
      <DeleteRecord onDelete={() => DELETE_POS_PAYMENT_MODE_ACTION(id)} />
    </FormScreen>
  );
}
