import { later } from '../screen';
import { makeStack } from '../table';
import type { Fields, Shown, Titled } from './params';

/** Where customers fetch what they have ordered. */
type PickUp = {
  pick_up_lat?: string | number | null;
  pick_up_lon?: string | number | null;
  pick_up_address?: string | null;
};

export type OnlineOrderRoutes = {
  ONLINE_ORDER_WORK_HOUR_DETAIL_SCREEN: Titled & Fields;
  ONLINE_ORDER_CLOSE_DATE_FORM_SCREEN: Titled;
  ONLINE_ORDER_CLOSE_DATE_DETAIL_SCREEN: Shown;
  ONLINE_ORDER_DELIVERY_HOURS_DETAIL_SCREEN: Titled & Fields;
  ONLINE_ORDER_BANNER_DINEIN_DETAIL_SCREEN: Shown;
  ONLINE_ORDER_STORE_TNC_DETAIL_SCREEN: Titled & { dataSetting: Fields };
  ONLINE_ORDER_STORE_DELIVERY_DETAIL_SCREEN: PickUp & { title: string; courier: Fields[] };
  ONLINE_ORDER_STORE_SERVICE_DETAIL_SCREEN: { title: string; courier: Fields[] };
};

/** What the settings of online ordering lead to. */
export const OnlineOrderNavigator = makeStack<OnlineOrderRoutes>({
  ONLINE_ORDER_WORK_HOUR_DETAIL_SCREEN: { screen: later, header: 'form' },
  ONLINE_ORDER_CLOSE_DATE_FORM_SCREEN: { screen: later, header: 'form' },
  ONLINE_ORDER_CLOSE_DATE_DETAIL_SCREEN: { screen: later, header: 'form' },
  ONLINE_ORDER_DELIVERY_HOURS_DETAIL_SCREEN: { screen: later, header: 'form' },
  ONLINE_ORDER_BANNER_DINEIN_DETAIL_SCREEN: { screen: later, header: 'form' },
  ONLINE_ORDER_STORE_TNC_DETAIL_SCREEN: { screen: later, header: 'form' },
  ONLINE_ORDER_STORE_DELIVERY_DETAIL_SCREEN: { screen: later, header: 'detail' },
  ONLINE_ORDER_STORE_SERVICE_DETAIL_SCREEN: { screen: later, header: 'detail' },
});
