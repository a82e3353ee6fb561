import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { language } from '@/languages';

const tabs = {
  navigation: screen(() => import('./navigation/MobileNavigationV1'), 'MobileNavigationV1'),
  banners: screen(() => import('./banners/MobileBannerV1'), 'MobileBannerV1'),
  payments: screen(() => import('./payments/MobilePaymentV1'), 'MobilePaymentV1'),
  settings: screen(() => import('./MobileSettingV1'), 'MobileSettingV1'),
};

/** Settings of version 1 of the shop app. */
export function MobileStoreV1() {
  const can = useRights();
  const shown = (module: string) => can({ permission: { module, feature: 'index' } });
  return (
    <TabShell
      tabs={[
        {
          name: 'NAVIGATION_SCREEN',
          title: language.navigation,
          screen: tabs.navigation,
          shown: shown('mobile_store_navigation'),
        },
        {
          name: 'BANNER_SCREEN',
          title: language.banner,
          screen: tabs.banners,
          shown: shown('mobile_store_banner'),
        },
        {
          name: 'ONLINE_PAYMENT_SCREEN',
          title: language.onlinePayment,
          screen: tabs.payments,
          shown: shown('mobile_store_payment'),
        },
        {
          name: 'SETTING_SCREEN',
          title: language.otherSettings,
          screen: tabs.settings,
          shown: shown('mobile_store_additional_settings'),
        },
      ]}
    />
  );
}
