import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import {
  GET_EMAIL_NOTIFICATION_TEMPLATES_ACTION,
  GET_SMS_NOTIFICATION_TEMPLATES_ACTION,
  SEND_EMAIL_ORDER_ACTION,
  SEND_SMS_ORDER_ACTION,
  SEND_WA_ORDER_ACTION,
  type EmailNotifyTemplate,
  type SalesOrderRecord,
  type SmsNotifyTemplate,
} from '@/actions/ServiceFacade';
import {
  Icon,
  MainButton,
  Modal,
  Pair,
  EmptyOrError,
  Radio,
  SideButton,
  SkletonView,
  Touch,
  useRecord,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { openUrl } from '@/services/pages';
import type { Id } from '@/state/records';
import { GRAY3, SPACE, TextStyles, WHITE } from '@/theme';
import { sameId } from '@/utils';

export const EMAIL = 1;
export const SMS = 2;
export const WHATSAPP = 3;

type Template = { id: Id; name: string };
type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** The channel: email, SMS or WhatsApp. */
  type?: number;
  order: SalesOrderRecord;
};

async function send(type: number, order_id: Id, template: Id) {
  if (type === SMS) await SEND_SMS_ORDER_ACTION({ order_id, sms_type_id: template });
  else if (type !== WHATSAPP) await SEND_EMAIL_ORDER_ACTION({ order_id, email_type_id: template, type: 'O' });
  else {
    const { data } = await SEND_WA_ORDER_ACTION({ order_id, sms_type_id: template });
    if (data?.link) openUrl(data.link);
  }
}

/** Sends an order to its customer with one of the store's templates. */
export function ModalNotification({ type = EMAIL, ...props }: Props) {
  const emails = useRecord<EmailNotifyTemplate[]>(GET_EMAIL_NOTIFICATION_TEMPLATES_ACTION);
  const messages = useRecord<SmsNotifyTemplate[]>(GET_SMS_NOTIFICATION_TEMPLATES_ACTION);
  const isMessage = type === SMS || type === WHATSAPP;
  const templates = isMessage
    ? messages.data?.map(({ id, sms_notify_type_name }) => ({ id, name: sms_notify_type_name }))
    : emails.data?.map(({ id, email_notify_type_name }) => ({ id, name: email_notify_type_name }));
  return (
    <Messages
      key={type}
      {...props}
      title={{ [SMS]: 'SMS', [WHATSAPP]: 'WhatsApp' }[type] ?? language.email}
      templates={templates}
      record={isMessage ? messages : emails}
      onSend={(template) => void send(type, props.order.id, template)}
    />
  );
}

type MessagesProps = Omit<Props, 'type' | 'order'> & {
  title: string;
  templates?: Template[];
  record: Pick<LoadedRecord<unknown>, 'phase' | 'reload'>;
  onSend: (template: Id) => void;
};

function Messages({ isVisible, onClose, title, templates = [], record, onSend }: MessagesProps) {
  const [chosen, setChosen] = useState<Id>();
  return (
    <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4} style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={[TextStyles.bold2, styles.name]}>
          {title}
        </Text>
        <Icon name="x" label="cancel" onPress={onClose} />
      </View>
      <ScrollView style={styles.list}>
        {record.phase === 'loading' && <SkletonView style={styles.coming} />}
        {record.phase === 'failed' && (
          <EmptyOrError text={language.loadFailed} onRetry={() => void record.reload()} />
        )}
        {record.phase === 'ready' && templates.length === 0 && (
          <EmptyOrError text={language.no_notification_message_data} />
        )}
        {templates.map(({ id, name }) => (
          <Touch
            key={id}
            role="radio"
            aria-checked={sameId(id, chosen)}
            onPress={() => setChosen(id)}
            style={styles.template}
          >
            <Text numberOfLines={1} style={[TextStyles.semiBold, styles.name]}>
              {name}
            </Text>
            <Radio active={sameId(id, chosen)} />
          </Touch>
        ))}
      </ScrollView>
      <Pair>
        <SideButton title={language.cancel} onPress={onClose} />
        <MainButton
          title={language.send}
          iconBefore={{ name: 'send', source: 'fa', size: 16, color: WHITE }}
          disabled={chosen === undefined}
          onPress={() => {
            onClose();
            if (chosen !== undefined) onSend(chosen);
          }}
        />
      </Pair>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { padding: SPACE.l, gap: SPACE.m },
  head: { flexDirection: 'row', alignItems: 'center', marginRight: -SPACE.s },
  list: { flexGrow: 0, flexShrink: 1 },
  coming: { height: 144, borderRadius: 10 },
  template: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  name: { flex: 1 },
});
