import type { SalesOrderRecord } from '@/actions/ServiceFacade';

/** Sender and destination are saved in one request, so the one that isn't edited goes back as the order has it now. */
export const shippingBody = (order: SalesOrderRecord) => ({
  order_id: order.id,
  drop_ship_store_name: order.drop_ship_store_name,
  drop_ship_sender_name: order.drop_ship_sender_name,
  drop_ship_contact_phone: order.drop_ship_contact_phone,
  shipping_to: order.shipping_to,
  shipping_address: order.shipping_address || '-',
  shipping_country_id: order.shipping_country_id || '',
  shipping_state_id: order.shipping_state_id || '',
  shipping_city_id: order.shipping_city_id || '',
  shipping_subdistrict_id: order.shipping_subdistrict_id || '',
  shipping_postal_code: order.shipping_postal_code,
  shipping_phone: order.shipping_phone,
});
