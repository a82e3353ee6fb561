import {
  GET_EMAIL_NOTIFICATION_DETAIL_TEMPLATE_ACTION,
  UPDATE_EMAIL_TEMPLATE_ACTION,
} from '@/actions/ServiceFacade';
import { saveLatest, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TemplateEditor } from './TemplateEditor';

export function NotificationEmailEditTemplate() {
  const template = useParams('NOTIFICATION_NAVIGATOR', 'EDIT_EMAIL_NOTIFICATION_TEMPLATE_SCREEN');
  const { id } = template;
  const read = () => GET_EMAIL_NOTIFICATION_DETAIL_TEMPLATE_ACTION(id);
  const record = useRecord(read, { key: id });
  return (
    <TemplateEditor
      key={id}
      about={{
        icon: 'mail',
        type: template.email_notify_type_id,
        name: template.email_notify_type_name,
        about: template.email_notify_type_description,
      }}
      record={record}
      title={language.emailContent}
      hasSubject
      save={({ over }) =>
        saveLatest(read, (latest) => {
          const { subject = '', body } = over(latest);
          return UPDATE_EMAIL_TEMPLATE_ACTION({ subject, body }, id);
        })
      }
    />
  );
}
