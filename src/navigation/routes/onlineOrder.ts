/*
 * Builds the online order stack, covering working hours, close dates, delivery hours, dine-in,
 * terms, delivery and service settings. No entry sets a title in the table. Params pass records in
 * differing ways: some nest them under a key and others merge their fields with the title, so
 * callers must follow each route's own shape.
 */
import type {
  DeliveryTime,
  OnlineOrderCloseDateRecord,
  OnlineOrderDayRecord,
  OnlineOrderSettingRecord,
  TimeWindow,
} from '@/actions/onlineOrder';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Shown, Titled } from './params';

export type OnlineOrderRoutes = {
  /**
   * The day record's fields sit beside the title at the top level of the params, so the caller
   * spreads the record in rather than nesting it.
   */
  ONLINE_ORDER_WORK_HOUR_DETAIL_SCREEN: Titled & OnlineOrderDayRecord<TimeWindow>;
  ONLINE_ORDER_CLOSE_DATE_FORM_SCREEN: Titled;
  ONLINE_ORDER_CLOSE_DATE_DETAIL_SCREEN: Shown<OnlineOrderCloseDateRecord>;
  /**
   * Same flattened form as the work hour route, but with DeliveryTime entries in place of
   * TimeWindow.
   */
  ONLINE_ORDER_DELIVERY_HOURS_DETAIL_SCREEN: Titled & OnlineOrderDayRecord<DeliveryTime>;
  ONLINE_ORDER_BANNER_DINEIN_DETAIL_SCREEN: Titled;
  /**
   * Here the settings record is nested under dataSetting, unlike the delivery route below, which
   * takes the same record's fields flattened next to the title.
   */
  ONLINE_ORDER_STORE_TNC_DETAIL_SCREEN: Titled & { dataSetting: OnlineOrderSettingRecord };
  ONLINE_ORDER_STORE_DELIVERY_DETAIL_SCREEN: OnlineOrderSettingRecord & { title: string };
  ONLINE_ORDER_STORE_SERVICE_DETAIL_SCREEN: Titled;
};

/**
 * The last two entries, delivery and service, use the 'detail' header and the six before them use
 * 'form'. The close date form and detail are two exports of the CloseDates module, so they load
 * together, while the other screens have modules of their own.
 */
export const OnlineOrderNavigator = makeStack<OnlineOrderRoutes>({
  ONLINE_ORDER_WORK_HOUR_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlineorder/schedule/WorkHourDetail'),
      'WorkHourDetail',
    ),
    header: 'form',
  },
  ONLINE_ORDER_CLOSE_DATE_FORM_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlineorder/schedule/CloseDates'),
      'OnlineOrderCloseDateForm',
    ),
    header: 'form',
  },
  ONLINE_ORDER_CLOSE_DATE_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlineorder/schedule/CloseDates'),
      'OnlineOrderCloseDateDetail',
    ),
    header: 'form',
  },
  ONLINE_ORDER_DELIVERY_HOURS_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlineorder/delivery/OnlineOrderDeliveryHoursDetail'),
      'OnlineOrderDeliveryHoursDetail',
    ),
    header: 'form',
  },
  ONLINE_ORDER_BANNER_DINEIN_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlineorder/dineIn/OnlineOrderDineInDetail'),
      'OnlineOrderDineInDetail',
    ),
    header: 'form',
  },
  ONLINE_ORDER_STORE_TNC_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlineorder/settings/OnlineOrderTermsConditionsDetail'),
      'OnlineOrderTermsConditionsDetail',
    ),
    header: 'form',
  },
  ONLINE_ORDER_STORE_DELIVERY_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlineorder/settings/OnlineOrderDeliverySettingDetail'),
      'OnlineOrderDeliverySettingDetail',
    ),
    header: 'detail',
  },
  ONLINE_ORDER_STORE_SERVICE_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/onlinesales/onlineorder/settings/OnlineOrderDeliveryServiceDetail'),
      'OnlineOrderDeliveryServiceDetail',
    ),
    header: 'detail',
  },
});
