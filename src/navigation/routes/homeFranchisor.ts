import type { DashboardPeriod } from '@/actions/franchisor';
import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';

type Period = { title: string; periodFormat: string; dateStart: string; dateEnd: string };
export type DashboardDetailParams = Period & { cityId?: number; categoryId?: number };

export type HomeFranchisorRoutes = {
  DETAIL_OUTLET_TRANSACTION_SCREEN: DashboardDetailParams;
  DETAIL_HIGHEST_TRANSACTION_SCREEN: DashboardDetailParams;
  DETAIL_LOWEST_TRANSACTION_SCREEN: DashboardDetailParams;
  DETAIL_TOTAL_TRANSACTION_SCREEN: DashboardDetailParams;
  DETAIL_CATEGORY_PRODUCT_TRANSACTION_SCREEN: DashboardDetailParams;
  DETAIL_PAYMENT_METHOD_TRANSACTION_SCREEN: DashboardDetailParams;
  DETAIL_DOWNLOAD_DASHBOARD_FRANCHISOR_SCREEN: Period & { totalOutlets?: number };
  STOCK_MOVEMENT_FRANCHISOR_SCREEN: { title: string };
  STOCK_MOVEMENT_DETAIL_FRANCHISOR_SCREEN: { title: string; selectedDate: DashboardPeriod; productId: Id };
};

export const HomeFranchisorNavigator = makeStack<HomeFranchisorRoutes>({
  DETAIL_OUTLET_TRANSACTION_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/dashboard/Rankings'),
      'DashboardFranchisorOutletTransaction',
    ),
    header: 'detail',
  },
  DETAIL_HIGHEST_TRANSACTION_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/dashboard/Rankings'),
      'DashboardFranchisorHighestTransaction',
    ),
    header: 'detail',
  },
  DETAIL_LOWEST_TRANSACTION_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/dashboard/Rankings'),
      'DashboardFranchisorLowestTransaction',
    ),
    header: 'detail',
  },
  DETAIL_TOTAL_TRANSACTION_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/dashboard/Rankings'),
      'DashboardFranchisorTotalTransaction',
    ),
    header: 'detail',
  },
  DETAIL_CATEGORY_PRODUCT_TRANSACTION_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/dashboard/Rankings'),
      'DashboardFranchisorCategoryProduct',
    ),
    header: 'detail',
  },
  DETAIL_PAYMENT_METHOD_TRANSACTION_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/dashboard/Rankings'),
      'DashboardFranchisorPaymentMethod',
    ),
    header: 'detail',
  },
  DETAIL_DOWNLOAD_DASHBOARD_FRANCHISOR_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/dashboard/DashboardFranchisorDownload'),
      'DashboardFranchisorDownload',
    ),
    header: 'form',
  },
  STOCK_MOVEMENT_FRANCHISOR_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/dashboard/DashboardFranchisorStockMovement'),
      'DashboardFranchisorStockMovement',
    ),
    header: 'form',
  },
  STOCK_MOVEMENT_DETAIL_FRANCHISOR_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/dashboard/DashboardFranchisorStockMovementDetail'),
      'DashboardFranchisorStockMovementDetail',
    ),
    header: 'form',
  },
});
