import { later } from '../screen';
import { makeStack } from '../table';
import type { Add, Item, Reload } from './params';

export type ShippingRoutes = {
  ADD_COURIER_SHIPPING_SCREEN: { international: boolean; postalcode: boolean };
  ADD_COURIER_SHIPPING_DOMESTIC_SCREEN: Add;
  DETAIL_COURIER_SHIPPING_SCREEN: Item & { postalcode?: boolean } & Reload;
  ADD_SHIPPING_RATE_SCREEN: Item & Reload;
  DETAIL_SHIPPING_CUSTOM_SCREEN: Item & { postalcode?: boolean } & Reload;
};

/** Couriers and their rates. */
export const ShippingNavigator = makeStack<ShippingRoutes>({
  ADD_COURIER_SHIPPING_SCREEN: { screen: later, header: 'form', title: 'add_courier_shipping' },
  ADD_COURIER_SHIPPING_DOMESTIC_SCREEN: { screen: later, header: 'form', title: 'add_courier_shipping' },
  DETAIL_COURIER_SHIPPING_SCREEN: { screen: later, header: 'detail', title: 'edit_courier_shipping' },
  ADD_SHIPPING_RATE_SCREEN: { screen: later, header: 'form', title: 'add_shipping_rate' },
  DETAIL_SHIPPING_CUSTOM_SCREEN: { screen: later, header: 'detail', title: 'edit_courier_shipping' },
});
