import { SideBar } from '@/components/menu/SideBar';
import { IS_TABLET } from '@/constants/screen';
import { screen } from '../screen';
import { makeDrawer } from '../drawer';
import type { DashboardRoutes } from './dashboard';

type Shared = 'DASHBOARD_SCREEN' | 'PRODUCTS_SCREEN' | 'INVENTORY_SCREEN' | 'SALES_SCREEN' | 'NEWS_SCREEN';

export type DashboardFranchisorRoutes = Pick<DashboardRoutes, Shared> & {
  REPORTS_SCREEN: undefined;
  OUTLETS_SCREEN: undefined;
  MYBRANDS_SCREEN: undefined;
  MATERIAL_MARKETING_SCREEN: undefined;
  MATERIAL_TRAINING_SCREEN: undefined;
};

/** On tablets the drawer is permanent. */
export const DashboardFranchisorNavigator = makeDrawer<DashboardFranchisorRoutes>(
  {
    DASHBOARD_SCREEN: {
      screen: screen(
        () => import('@/modules/franchise/dashboard/DashboardFranchisor'),
        'DashboardFranchisor',
      ),
      header: 'dashboard',
      title: 'dashboard',
    },
    REPORTS_SCREEN: {
      screen: screen(() => import('@/modules/franchise/reports/ReportFranchisor'), 'ReportFranchisor'),
      header: 'dashboard',
      title: 'reports',
    },
    OUTLETS_SCREEN: {
      screen: screen(() => import('@/modules/franchise/outlets/OutletsFranchisor'), 'OutletsFranchisor'),
      header: 'dashboard',
      title: 'outlets',
    },
    PRODUCTS_SCREEN: {
      screen: screen(() => import('@/modules/products/Products'), 'Products'),
      header: 'dashboard',
      title: 'sections.products',
    },
    INVENTORY_SCREEN: {
      screen: screen(() => import('@/modules/inventory/Inventory'), 'Inventory'),
      header: 'dashboard',
      title: 'inventory',
    },
    SALES_SCREEN: {
      screen: screen(() => import('@/modules/transactions/sales/Sales'), 'Sales'),
      header: 'dashboard',
      title: 'sales',
    },
    MYBRANDS_SCREEN: {
      screen: screen(() => import('@/modules/franchise/brands/MyBrandsScreen'), 'MyBrandsScreen'),
      header: 'dashboard',
      title: 'myBrand',
    },
    MATERIAL_MARKETING_SCREEN: {
      screen: screen(
        () => import('@/modules/franchise/materials/MaterialMarketing'),
        'MaterialMarketingScreen',
      ),
      header: 'dashboard',
      title: 'materialMarketing',
    },
    MATERIAL_TRAINING_SCREEN: {
      screen: screen(
        () => import('@/modules/franchise/materials/MaterialTraining'),
        'MaterialTrainingScreen',
      ),
      header: 'dashboard',
      title: 'materialTraining',
    },
    NEWS_SCREEN: {
      screen: screen(() => import('@/modules/home/news/News'), 'News'),
      header: 'dashboard',
      title: 'mail',
    },
  },
  {
    initialRouteName: 'DASHBOARD_SCREEN',
    drawerContent: (props) => <SideBar {...props} />,
    screenOptions: {
      drawerType: IS_TABLET ? 'permanent' : 'front',
      overlayColor: '#0000004D',
      freezeOnBlur: false,
    },
  },
);
