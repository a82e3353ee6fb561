import type { ShippingCourierRecord } from '@/actions/shipping';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Add } from './params';

type Courier = ShippingCourierRecord & { isDomestic?: boolean; postalcode?: boolean };

export type ShippingRoutes = {
  ADD_COURIER_SHIPPING_SCREEN: { international: boolean; postalcode: boolean };
  ADD_COURIER_SHIPPING_DOMESTIC_SCREEN: Add;
  DETAIL_COURIER_SHIPPING_SCREEN: Courier;
  ADD_SHIPPING_RATE_SCREEN: Courier;
  DETAIL_SHIPPING_CUSTOM_SCREEN: Courier;
};

export const ShippingNavigator = makeStack<ShippingRoutes>({
  ADD_COURIER_SHIPPING_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/shipping/AddCourierShipping'), 'AddCourierShipping'),
    header: 'form',
    title: 'add_courier_shipping',
  },
  ADD_COURIER_SHIPPING_DOMESTIC_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/shipping/AddCourierShippingDomestic'),
      'AddCourierShippingDomestic',
    ),
    header: 'form',
    title: 'add_courier_shipping',
  },
  DETAIL_COURIER_SHIPPING_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/shipping/DetailCourierShipping'),
      'DetailCourierShipping',
    ),
    header: 'detail',
    title: 'edit_courier_shipping',
  },
  ADD_SHIPPING_RATE_SCREEN: {
    screen: screen(() => import('@/modules/onlinesales/shipping/FormShippingRate'), 'FormShippingRate'),
    header: 'form',
    title: 'add_shipping_rate',
  },
  DETAIL_SHIPPING_CUSTOM_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/shipping/DetailShippingCustom'),
      'DetailShippingCustom',
    ),
    header: 'detail',
    title: 'edit_courier_shipping',
  },
});
