import type { Id } from '@/state/records';
import { later } from '../screen';
import { makeStack } from '../table';
import type { Add, Fields, Reload } from './params';

/** A courier of the store, and the tab that it stands in. */
type Courier = Fields & Reload & { courier_id: Id; isDomestic?: boolean; postalcode?: boolean };

export type ShippingRoutes = {
  ADD_COURIER_SHIPPING_SCREEN: { international: boolean; postalcode: boolean };
  ADD_COURIER_SHIPPING_DOMESTIC_SCREEN: Add;
  DETAIL_COURIER_SHIPPING_SCREEN: Courier;
  ADD_SHIPPING_RATE_SCREEN: Courier;
  DETAIL_SHIPPING_CUSTOM_SCREEN: Courier;
};

/** Couriers and their rates. */
export const ShippingNavigator = makeStack<ShippingRoutes>({
  ADD_COURIER_SHIPPING_SCREEN: { screen: later, header: 'form', title: 'add_courier_shipping' },
  ADD_COURIER_SHIPPING_DOMESTIC_SCREEN: { screen: later, header: 'form', title: 'add_courier_shipping' },
  DETAIL_COURIER_SHIPPING_SCREEN: { screen: later, header: 'detail', title: 'edit_courier_shipping' },
  ADD_SHIPPING_RATE_SCREEN: { screen: later, header: 'form', title: 'add_shipping_rate' },
  DETAIL_SHIPPING_CUSTOM_SCREEN: { screen: later, header: 'detail', title: 'edit_courier_shipping' },
});
