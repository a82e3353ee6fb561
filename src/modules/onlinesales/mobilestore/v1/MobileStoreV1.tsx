import { screen, TabShell, useRights, type Tab } from '@/components/SharedComponents';
import { language } from '@/languages';

const screens = {
  navigation: screen(() => import('./navigation/MobileNavigationV1'), 'MobileNavigationV1'),
  banners: screen(() => import('./banners/MobileBannerV1'), 'MobileBannerV1'),
  payments: screen(() => import('./payments/MobilePaymentV1'), 'MobilePaymentV1'),
  settings: screen(() => import('./MobileSettingV1'), 'MobileSettingV1'),
};

/** Settings of version 1 of the shop app. */
export function MobileStoreV1() {
  const can = useRights();
  const tab = (name: string, title: string, part: keyof typeof screens, module: string): Tab => ({
    name,
    title,
    screen: screens[part],
    shown: can({ permission: { module: `mobile_store_${module}`, feature: 'index' } }),
  });
  return (
    <TabShell
      tabs={[
        tab('NAVIGATION_SCREEN', language.navigation, 'navigation', 'navigation'),
        tab('BANNER_SCREEN', language.banner, 'banners', 'banner'),
        tab('ONLINE_PAYMENT_SCREEN', language.onlinePayment, 'payments', 'payment'),
        tab('SETTING_SCREEN', language.otherSettings, 'settings', 'additional_settings'),
      ]}
    />
  );
}
