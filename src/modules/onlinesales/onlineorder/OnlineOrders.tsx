import { screen, TabShell, useRights, type Tab } from '@/components/SharedComponents';
import { language } from '@/languages';

const screens = {
  services: screen(() => import('./OnlineOrderService'), 'OnlineOrderService'),
  workHours: screen(() => import('./schedule/WorkHour'), 'WorkHour'),
  delivery: screen(() => import('./delivery/Delivery'), 'Delivery'),
  menuBook: screen(() => import('./MenuBook'), 'MenuBook'),
  dineIn: screen(() => import('./dineIn/DineIn'), 'DineIn'),
  reservation: screen(() => import('./reservation/OnlineOrderReservation'), 'OnlineOrderReservation'),
  setting: screen(() => import('./settings/Setting'), 'Setting'),
};

export function OnlineOrders() {
  const { modGlobal, modOnlineOrder } = language;
  const can = useRights();
  const tab = (name: string, title: string, part: keyof typeof screens, module: string): Tab => ({
    name,
    title,
    screen: screens[part],
    shown: can({ permission: { module: `online_order_${module}`, feature: 'index' } }),
  });
  return (
    <TabShell
      tabs={[
        tab('SERVICE_SCREEN', language.service, 'services', 'service'),
        tab('WORK_HOUR_SCREEN', language.workHour, 'workHours', 'working_hours'),
        tab('DELIVERY_SCREEN', modGlobal.delivery, 'delivery', 'delivery'),
        tab('MENU_BOOK_SCREEN', modOnlineOrder.menuBook, 'menuBook', 'menu_book'),
        tab('DINE_IN_SCREEN', modOnlineOrder.dineIn, 'dineIn', 'dinein'),
        tab('RESERVATION_SCREEN', modOnlineOrder.reservation, 'reservation', 'reservation'),
        tab('SETTING_SCREEN', language.setting, 'setting', 'setting'),
      ]}
    />
  );
}
