import { MenuStack, screen, useRights, type MenuScreen } from '@/components/SharedComponents';

const screens: (MenuScreen & { keyCustomPlan: string })[] = [
  {
    title: 'payment',
    keyCustomPlan: 'setting_pos_payment',
    route: 'PAYMENT_SCREEN',
    screen: screen(() => import('../payments/PaymentModes'), 'PaymentModes'),
    above: 'addButton',
  },
  {
    title: 'device',
    keyCustomPlan: 'setting_pos_devices',
    route: 'DEVICE_SCREEN',
    screen: screen(() => import('../devices/ActiveDevices'), 'ActiveDevices'),
  },
  {
    title: 'receiptNote',
    keyCustomPlan: 'setting_pos_note_resi',
    route: 'RECEIPT_NOTE_SCREEN',
    screen: screen(() => import('./ReceiptNote'), 'ReceiptNote'),
    above: 'bar',
  },
  {
    title: 'emailReport',
    keyCustomPlan: 'setting_pos_email_report',
    route: 'EMAIL_REPORT_SCREEN',
    screen: screen(() => import('./EmailReport'), 'EmailReport'),
    above: 'bar',
  },
  {
    title: 'passKey',
    keyCustomPlan: 'setting_pos_pass_key',
    route: 'PASS_KEY_SCREEN',
    screen: screen(() => import('./PassKey'), 'PassKey'),
    above: 'bar',
  },
  {
    title: 'posExt',
    keyCustomPlan: 'setting_pos_ext_setting',
    route: 'POS_EXT_SCREEN',
    screen: screen(() => import('./PosExt'), 'PosExt'),
  },
  {
    title: 'shift',
    keyCustomPlan: 'setting_pos_shift',
    route: 'SHIFT_SCREEN',
    screen: screen(() => import('./Shift'), 'Shift'),
    above: 'bar',
  },
  {
    title: 'queue',
    keyCustomPlan: 'setting_pos_queue',
    route: 'QUEUE_SCREEN',
    screen: screen(() => import('../queue/QueueDisplay'), 'QueueDisplay'),
    above: 'bar',
  },
  {
    title: 'stockMode',
    keyCustomPlan: 'setting_pos_mode_cek_stock',
    route: 'STOCK_MODE_SCREEN',
    screen: screen(() => import('./StockMode'), 'StockMode'),
  },
];

export function PosSetting() {
  const can = useRights();
  return (
    <MenuStack
      screens={screens.map((entry) => ({
        ...entry,
        shown: can({ permission: { module: entry.keyCustomPlan, feature: 'index' } }),
      }))}
    />
  );
}
