import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { language } from '@/languages';

const email = screen(() => import('./NotificationEmailTab'), 'NotificationEmailTab');
const sms = screen(() => import('./NotificationSMSTab'), 'NotificationSMSTab');

export function NotificationSetting() {
  const can = useRights();
  const may = (module: string) => can({ permission: { module, feature: 'index' } });
  return (
    <TabShell
      tabs={[
        { name: 'EMAIL_SCREEN', title: language.email, screen: email, shown: may('notification_email') },
        { name: 'SMS_SCREEN', title: 'WhatsApp & SMS', screen: sms, shown: may('notification_sms') },
      ]}
    />
  );
}
