import { FormScreen, Input, InputPhone, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { differsFromRecord } from './differs';
import { saveShipping } from './shipping';

/** Edits the sender shown on a dropship order. */
export function ChangeDropship() {
  const order = useParams('TRANSACTION_NAVIGATOR', 'CHANGE_DROPSHIP_SCREEN');
  const { values, changes, text } = useDraft({
    drop_ship_store_name: order.drop_ship_store_name ?? '',
    drop_ship_sender_name: order.drop_ship_sender_name ?? '',
    drop_ship_contact_phone: order.drop_ship_contact_phone ?? '',
  });
  const save = () => saveShipping(order, changes);
  return (
    <FormScreen onSave={differsFromRecord(order, values) ? save : undefined}>
      <Input title={language.storeName} {...text('drop_ship_store_name')} />
      <Input title={language.sender} {...text('drop_ship_sender_name')} />
      <InputPhone title={language.phoneNumber} {...text('drop_ship_contact_phone')} />
    </FormScreen>
  );
}
