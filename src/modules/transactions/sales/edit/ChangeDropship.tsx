import { UPDATE_ORDER_SHIPPING_ACTION, type SalesOrderRecord } from '@/actions/ServiceFacade';
import { FormScreen, Input, InputPhone, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import { readOrder } from '../orderRules';
import { differsFromRecord } from './differs';
import { shippingBody } from './shipping';

const valuesOf = (order: SalesOrderRecord) => ({
  drop_ship_store_name: order.drop_ship_store_name ?? '',
  drop_ship_sender_name: order.drop_ship_sender_name ?? '',
  drop_ship_contact_phone: order.drop_ship_contact_phone ?? '',
});

const saveSender = update(UPDATE_ORDER_SHIPPING_ACTION, {
  read: readOrder,
  values: valuesOf,
  body: (values, order) => shippingBody({ ...order, ...values }),
  choices: [['drop_ship_store_name', 'drop_ship_sender_name', 'drop_ship_contact_phone']],
});

/** Edits the sender shown on a dropship order. */
export function ChangeDropship() {
  const order = useParams('TRANSACTION_NAVIGATOR', 'CHANGE_DROPSHIP_SCREEN');
  const { id, status } = order;
  const draft = useDraft(valuesOf(order));
  const isChanged = differsFromRecord(order, draft.values);
  return (
    <FormScreen onSave={isChanged ? () => saveSender(draft, { id, status }) : undefined}>
      <Input title={language.storeName} {...draft.text('drop_ship_store_name')} />
      <Input title={language.sender} {...draft.text('drop_ship_sender_name')} />
      <InputPhone title={language.phoneNumber} {...draft.text('drop_ship_contact_phone')} />
    </FormScreen>
  );
}
