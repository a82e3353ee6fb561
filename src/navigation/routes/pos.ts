/*
 * Defines two stacks for the POS settings, one nested in the other. The inner one covers the food
 * price screens, and the outer one reaches it through FOOD_DELIVERY_SCREEN and lists the balance,
 * layout, payment, device and satisfaction screens beside it. Params follow a pattern: create
 * forms take Add or nothing, and record screens take the record spread next to a required title.
 * Entries for those record screens have no title of their own, so the caller's is needed.
 */
import type { DailyCashRecord, ShiftBalanceRecord } from '@/actions/balances';
import type { FoodMarkedItem, FoodMarkingService } from '@/actions/foodMarking';
import type { PosDeviceRecord, PosPaymentMode, QueueDevice } from '@/actions/posSettings';
import type { CourseLineGroup } from '@/actions/restaurant';
import type { SatisfactionMeasureRecord } from '@/actions/satisfaction';
import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Add, NestedIn, Shown } from './params';

/**
 * Each of these routes requires a title, because none of the entries in the nested table has one.
 */
type PosFoodDeliveryRoutes = {
  /**
   * data and targetMarkers have the same array type, so swapping them compiles without an error.
   * targetMarker is a single service of that type.
   */
  FOOD_PRICE_LIST_SCREEN: {
    title: string;
    data: FoodMarkingService[];
    targetMarker: FoodMarkingService;
    targetMarkers: FoodMarkingService[];
  };
  /**
   * Here data is one marked item, while in the list route the same key holds an array of services.
   */
  FOOD_PRICE_DETAIL_SCREEN: { title: string; data: FoodMarkedItem };
  FOOD_PRICE_ADD_SCREEN: { title: string; targetMarker: FoodMarkingService };
  FOOD_PRICE_CHANGE_SCREEN: { title: string; targetMarker: FoodMarkingService };
};

export type PosRoutes = {
  /**
   * The params name an inner route together with the params of that same route, for example {
   * screen: 'FOOD_PRICE_DETAIL_SCREEN', params: { title, data } }. Pairing that name with the
   * params of FOOD_PRICE_ADD_SCREEN is a type error, as data would be absent. Undefined is allowed
   * too and names no inner route.
   */
  FOOD_DELIVERY_SCREEN: NestedIn<PosFoodDeliveryRoutes>;
  DETAIL_SHIFT_BALANCE_SCREEN: Shown<ShiftBalanceRecord>;
  FORM_DAILY_CASH_SCREEN: undefined;
  DETAIL_DAILY_CASH_SCREEN: Shown<DailyCashRecord>;
  FORM_COURSE_LINE_GROUPING_SCREEN: Add;
  DETAIL_COURSE_LINE_GROUPING_SCREEN: Shown<CourseLineGroup>;
  FORM_LAYOUT_SCREEN: Add;
  /**
   * Only the id and the title are typed here, so the screen can't count on any other layout field
   * being in its params.
   */
  DETAIL_LAYOUT_SCREEN: Shown<{ id: Id }>;
  /**
   * Takes no title, unlike the detail route above; the table entry has 'setLayout'.
   */
  VIEW_LAYOUT_SCREEN: { id: Id };
  /**
   * OnlineStoreRoutes has this name and DETAIL_PAYMENT_SCREEN as well, with other modules behind
   * them. The detail params differ too: PosPaymentMode here, OnlinePaymentMethod there. Check
   * which stack a call belongs to before changing either.
   */
  FORM_PAYMENT_SCREEN: Add;
  DETAIL_PAYMENT_SCREEN: Shown<PosPaymentMode>;
  FORM_QUEUE_DEVICE_SCREEN: Add;
  DETAIL_QUEUE_DEVICE_SCREEN: Shown<QueueDevice>;
  DEVICES_SCREEN: undefined;
  FORM_DEVICE_SCREEN: Add;
  DETAIL_DEVICE_SCREEN: Shown<PosDeviceRecord>;
  /**
   * The satisfaction list takes no params, and its table entry sets neither a header nor a title.
   */
  CUSTOMER_SATISFACTION_SCREEN: undefined;
  FORM_CUSTOMER_SATISFACTION_SCREEN: Add;
  DETAIL_CUSTOMER_SATISFACTION_SCREEN: Shown<SatisfactionMeasureRecord>;
};

/** Nested in a route of the POS settings. */
export const PosFoodDeliveryNavigator = makeStack<PosFoodDeliveryRoutes>({
  FOOD_PRICE_LIST_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/foodPrice/FoodPriceList'), 'FoodPriceList'),
    header: 'detail',
  },
  FOOD_PRICE_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/foodPrice/FoodPriceDetail'), 'FoodPriceDetail'),
    header: 'detail',
  },
  FOOD_PRICE_ADD_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/foodPrice/FoodPriceAdd'), 'FoodPriceAdd'),
    header: 'detail',
  },
  FOOD_PRICE_CHANGE_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/foodPrice/FoodPriceChange'), 'FoodPriceChange'),
    header: 'detail',
  },
});

/**
 * PosFoodDeliveryNavigator must stay above this constant: the table reads it while the module is
 * being evaluated, and a const read before its declaration throws a ReferenceError. The other
 * entries wrap their imports in functions, so their order doesn't matter in this way. Form and
 * detail screens for course line groups, queues, devices and satisfaction share a module and
 * differ only in the string after the loader.
 */
export const PosNavigator = makeStack<PosRoutes>({
  FOOD_DELIVERY_SCREEN: { screen: PosFoodDeliveryNavigator },
  DETAIL_SHIFT_BALANCE_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/balances/DetailShiftBalance'), 'DetailShiftBalance'),
    header: 'detail',
  },
  FORM_DAILY_CASH_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/balances/DailyCashForm'), 'DailyCashForm'),
    header: 'form',
    title: 'addCash',
  },
  DETAIL_DAILY_CASH_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/balances/DailyCashDetail'), 'DailyCashDetail'),
    header: 'detail',
  },
  FORM_COURSE_LINE_GROUPING_SCREEN: {
    screen: screen(
      () => import('@/modules/settings/pos/restaurant/CourseLineGroupingForm'),
      'FormCourseLineGrouping',
    ),
    header: 'form',
    title: 'addCourseLineGrouping',
  },
  DETAIL_COURSE_LINE_GROUPING_SCREEN: {
    screen: screen(
      () => import('@/modules/settings/pos/restaurant/CourseLineGroupingForm'),
      'DetailCourseLineGrouping',
    ),
    header: 'detail',
  },
  FORM_LAYOUT_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/restaurant/FormLayout'), 'FormLayout'),
    header: 'form',
    title: 'addLayout',
  },
  DETAIL_LAYOUT_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/restaurant/DetailLayout'), 'DetailLayout'),
    header: 'detail',
  },
  VIEW_LAYOUT_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/restaurant/ViewLayout'), 'ViewLayout'),
    header: 'detail',
    title: 'setLayout',
  },
  FORM_PAYMENT_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/payments/PaymentForm'), 'PaymentForm'),
    header: 'form',
    title: 'addPayment',
  },
  DETAIL_PAYMENT_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/payments/PaymentDetail'), 'PaymentDetail'),
    header: 'detail',
  },
  FORM_QUEUE_DEVICE_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/queue/QueueForm'), 'QueueForm'),
    header: 'form',
    title: 'addQueueDevice',
  },
  DETAIL_QUEUE_DEVICE_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/queue/QueueForm'), 'QueueDetail'),
    header: 'detail',
  },
  DEVICES_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/devices/Devices'), 'Devices'),
    header: 'form',
    title: 'registeredDevices',
  },
  FORM_DEVICE_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/devices/DeviceForm'), 'DeviceForm'),
    header: 'form',
    title: 'addDevice',
  },
  DETAIL_DEVICE_SCREEN: {
    screen: screen(() => import('@/modules/settings/pos/devices/DeviceForm'), 'DeviceDetail'),
    header: 'detail',
  },
  CUSTOMER_SATISFACTION_SCREEN: {
    screen: screen(
      () => import('@/modules/settings/pos/satisfaction/CustomerSatisfaction'),
      'CustomerSatisfaction',
    ),
  },
  FORM_CUSTOMER_SATISFACTION_SCREEN: {
    screen: screen(
      () => import('@/modules/settings/pos/satisfaction/CustomerSatisfactionForm'),
      'CustomerSatisfactionForm',
    ),
    header: 'form',
    title: 'customer_satisfaction_add',
  },
  DETAIL_CUSTOMER_SATISFACTION_SCREEN: {
    screen: screen(
      () => import('@/modules/settings/pos/satisfaction/CustomerSatisfactionForm'),
      'CustomerSatisfactionDetail',
    ),
    header: 'detail',
  },
});
