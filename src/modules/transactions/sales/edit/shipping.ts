import { UPDATE_ORDER_SHIPPING_ACTION, type SalesOrderRecord } from '@/actions/ServiceFacade';
import { submitLatest } from '@/components/SharedComponents';
import { readOrderOf } from '../orderRules';

function shippingBody(order: SalesOrderRecord, changes: Partial<SalesOrderRecord>) {
  const next = { ...order, ...changes };
  return {
    order_id: next.id,
    drop_ship_store_name: next.drop_ship_store_name,
    drop_ship_sender_name: next.drop_ship_sender_name,
    drop_ship_contact_phone: next.drop_ship_contact_phone,
    shipping_to: next.shipping_to,
    shipping_address: next.shipping_address || '-',
    shipping_country_id: next.shipping_country_id || '',
    shipping_state_id: next.shipping_state_id || '',
    shipping_city_id: next.shipping_city_id || '',
    shipping_subdistrict_id: next.shipping_subdistrict_id || '',
    shipping_postal_code: next.shipping_postal_code,
    shipping_phone: next.shipping_phone,
  };
}

/** Sender and destination are saved in one request, so the one that isn't edited goes back as the order has it now. */
export const saveShipping = ({ id, status }: SalesOrderRecord, changes: Partial<SalesOrderRecord>) =>
  submitLatest(
    ['order', id],
    () => readOrderOf(status)(id),
    (latest) => UPDATE_ORDER_SHIPPING_ACTION(shippingBody(latest, changes)),
  );
