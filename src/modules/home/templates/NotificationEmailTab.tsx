import { GET_EMAIL_NOTIFICATION_TEMPLATES_ACTION, type EmailNotifyTemplate } from '@/actions/ServiceFacade';
import { Page, useRecord } from '@/components/SharedComponents';
import { NavigationService } from '@/services/NavigationService';
import { CardComing, TemplateCard } from './TemplateCard';

export function NotificationEmailTab() {
  const templates = useRecord<EmailNotifyTemplate[]>(GET_EMAIL_NOTIFICATION_TEMPLATES_ACTION);

  return (
    <Page record={{ ...templates, phase: 'ready' }} onRefresh={templates.reload}>
      {templates.phase === 'loading' ? (
        <CardComing />
      ) : (
        <TemplateCard
          record={templates}
          types={(templates.data ?? []).map((template) => ({
            id: template.id,
            icon: 'mail',
            type: template.email_notify_type_id,
            name: template.email_notify_type_name,
            about: template.email_notify_type_description,
            onOpen: () =>
              NavigationService.navigate('NOTIFICATION_NAVIGATOR', {
                screen: 'EDIT_EMAIL_NOTIFICATION_TEMPLATE_SCREEN',
                params: { ...template, title: template.email_notify_type_name },
              }),
          }))}
        />
      )}
    </Page>
  );
}
