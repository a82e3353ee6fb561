import { later } from '../screen';
import { makeStack } from '../table';
import type { Add, Item, NestedIn, Reload, Shown } from './params';

export type PosFoodDeliveryRoutes = {
  FOOD_PRICE_LIST_SCREEN: { title: string; data: Item[]; targetMarker: Item; targetMarkers: Item[] };
  FOOD_PRICE_DETAIL_SCREEN: { title: string; data: Item };
  FOOD_PRICE_ADD_SCREEN: { title: string; targetMarker: Item };
  FOOD_PRICE_CHANGE_SCREEN: { title: string; targetMarker: Item };
};

export type PosRoutes = {
  FOOD_DELIVERY_SCREEN: NestedIn<PosFoodDeliveryRoutes>;
  DETAIL_SHIFT_BALANCE_SCREEN: Shown;
  FORM_DAILY_CASH_SCREEN: Add;
  DETAIL_DAILY_CASH_SCREEN: Shown;
  FORM_COURSE_LINE_GROUPING_SCREEN: Add;
  DETAIL_COURSE_LINE_GROUPING_SCREEN: Shown;
  FORM_LAYOUT_SCREEN: Add;
  DETAIL_LAYOUT_SCREEN: Shown;
  VIEW_LAYOUT_SCREEN: Item & Reload;
  FORM_PAYMENT_SCREEN: Add;
  DETAIL_PAYMENT_SCREEN: Shown;
  FORM_QUEUE_DEVICE_SCREEN: Add;
  DETAIL_QUEUE_DEVICE_SCREEN: Shown;
  DEVICES_SCREEN: undefined;
  FORM_DEVICE_SCREEN: Add;
  DETAIL_DEVICE_SCREEN: Shown;
  CUSTOMER_SATISFACTION_SCREEN: undefined;
  FORM_CUSTOMER_SATISFACTION_SCREEN: Add;
  DETAIL_CUSTOMER_SATISFACTION_SCREEN: Shown;
};

/** The prices at each food-delivery partner, inside a route of the till's settings. */
export const PosFoodDeliveryNavigator = makeStack<PosFoodDeliveryRoutes>({
  FOOD_PRICE_LIST_SCREEN: { screen: later, header: 'detail' },
  FOOD_PRICE_DETAIL_SCREEN: { screen: later, header: 'detail' },
  FOOD_PRICE_ADD_SCREEN: { screen: later, header: 'detail' },
  FOOD_PRICE_CHANGE_SCREEN: { screen: later, header: 'detail' },
});

/** What the settings of the till lead to. */
export const PosNavigator = makeStack<PosRoutes>({
  FOOD_DELIVERY_SCREEN: { screen: PosFoodDeliveryNavigator },
  DETAIL_SHIFT_BALANCE_SCREEN: { screen: later, header: 'detail' },
  FORM_DAILY_CASH_SCREEN: { screen: later, header: 'form', title: 'addCash' },
  DETAIL_DAILY_CASH_SCREEN: { screen: later, header: 'detail' },
  FORM_COURSE_LINE_GROUPING_SCREEN: { screen: later, header: 'form', title: 'addCourseLineGrouping' },
  DETAIL_COURSE_LINE_GROUPING_SCREEN: { screen: later, header: 'detail' },
  FORM_LAYOUT_SCREEN: { screen: later, header: 'form', title: 'addLayout' },
  DETAIL_LAYOUT_SCREEN: { screen: later, header: 'detail' },
  VIEW_LAYOUT_SCREEN: { screen: later, header: 'detail', title: 'setLayout' },
  FORM_PAYMENT_SCREEN: { screen: later, header: 'form', title: 'addPayment' },
  DETAIL_PAYMENT_SCREEN: { screen: later, header: 'detail' },
  FORM_QUEUE_DEVICE_SCREEN: { screen: later, header: 'form', title: 'addQueueDevice' },
  DETAIL_QUEUE_DEVICE_SCREEN: { screen: later, header: 'detail' },
  DEVICES_SCREEN: { screen: later, header: 'form', title: 'registeredDevices' },
  FORM_DEVICE_SCREEN: { screen: later, header: 'form', title: 'addDevice' },
  DETAIL_DEVICE_SCREEN: { screen: later, header: 'detail' },
  CUSTOMER_SATISFACTION_SCREEN: { screen: later },
  FORM_CUSTOMER_SATISFACTION_SCREEN: { screen: later, header: 'form', title: 'customer_satisfaction_add' },
  DETAIL_CUSTOMER_SATISFACTION_SCREEN: { screen: later, header: 'detail' },
});
