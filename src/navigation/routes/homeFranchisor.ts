import type { Id } from '@/state/records';
import { later } from '../screen';
import { makeStack } from '../table';
import type { Fields } from './params';

export type HomeFranchisorRoutes = {
  DETAIL_OUTLET_TRANSACTION_SCREEN: { title: string } & Fields;
  DETAIL_HIGHEST_TRANSACTION_SCREEN: { title: string } & Fields;
  DETAIL_LOWEST_TRANSACTION_SCREEN: { title: string } & Fields;
  DETAIL_TOTAL_TRANSACTION_SCREEN: { title: string } & Fields;
  DETAIL_CATEGORY_PRODUCT_TRANSACTION_SCREEN: { title: string } & Fields;
  DETAIL_PAYMENT_METHOD_TRANSACTION_SCREEN: { title: string } & Fields;
  DETAIL_DOWNLOAD_DASHBOARD_FRANCHISOR_SCREEN: { title: string } & Fields;
  STOCK_MOVEMENT_FRANCHISOR_SCREEN: { title: string };
  STOCK_MOVEMENT_DETAIL_FRANCHISOR_SCREEN: { title: string; selectedDate: Fields; productId: Id };
};

/** What the franchisor's dashboard leads to. */
export const HomeFranchisorNavigator = makeStack<HomeFranchisorRoutes>({
  DETAIL_OUTLET_TRANSACTION_SCREEN: { screen: later, header: 'detail' },
  DETAIL_HIGHEST_TRANSACTION_SCREEN: { screen: later, header: 'detail' },
  DETAIL_LOWEST_TRANSACTION_SCREEN: { screen: later, header: 'detail' },
  DETAIL_TOTAL_TRANSACTION_SCREEN: { screen: later, header: 'detail' },
  DETAIL_CATEGORY_PRODUCT_TRANSACTION_SCREEN: { screen: later, header: 'detail' },
  DETAIL_PAYMENT_METHOD_TRANSACTION_SCREEN: { screen: later, header: 'detail' },
  DETAIL_DOWNLOAD_DASHBOARD_FRANCHISOR_SCREEN: { screen: later, header: 'form' },
  STOCK_MOVEMENT_FRANCHISOR_SCREEN: { screen: later, header: 'form' },
  STOCK_MOVEMENT_DETAIL_FRANCHISOR_SCREEN: { screen: later, header: 'form' },
});
