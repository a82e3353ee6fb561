import {
  GET_SMS_NOTIFICATION_TEMPLATES_ACTION,
  GET_TWILIO_CONFIG_ACTION,
  type SmsNotifyTemplate,
  type TwilioConfig,
} from '@/actions/ServiceFacade';
import { Page, EmptyOrError, Section, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { sameId } from '@/utils';
import { CardComing, TemplateCard } from './TemplateCard';
import { TwilioForm } from './TwilioForm';
import { TwilioGuide } from './TwilioGuide';

/** Id of the message type that the POS sends. */
const POS_TYPE = 9;

export function NotificationSMSTab() {
  const templates = useRecord<SmsNotifyTemplate[]>(GET_SMS_NOTIFICATION_TEMPLATES_ACTION);
  const twilio = useRecord<Partial<TwilioConfig>>(GET_TWILIO_CONFIG_ACTION, {
    enabled: templates.phase !== 'loading',
  });
  async function refresh() {
    await templates.reload();
    await twilio.reload();
  }
  const hasReloadFailed = templates.hasReloadFailed || twilio.hasReloadFailed;

  return (
    <Page
      record={{ phase: 'ready', saving: twilio.saving, hasReloadFailed, reload: refresh }}
      onRefresh={refresh}
    >
      {templates.phase === 'loading' || twilio.phase === 'loading' ? (
        <CardComing />
      ) : (
        <>
          <TemplateCard
            record={templates}
            types={(templates.data ?? []).map((template) => ({
              id: template.id,
              icon: 'message-square',
              type: template.id,
              name: template.sms_notify_type_name,
              about: template.sms_notify_type_description,
              isPos: sameId(template.id, POS_TYPE),
              onOpen: () =>
                NavigationService.navigate('NOTIFICATION_NAVIGATOR', {
                  screen: 'EDIT_SMS_NOTIFICATION_TEMPLATE_SCREEN',
                  params: { ...template, title: template.sms_notify_type_name },
                }),
            }))}
          />
          {twilio.data ? (
            <TwilioForm account={twilio.data} onSaved={twilio.reloadThen} />
          ) : (
            <Section title="Twilio">
              <EmptyOrError text={language.loadFailed} onRetry={twilio.reload} />
            </Section>
          )}
          <TwilioGuide />
        </>
      )}
    </Page>
  );
}
