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
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { openUrl } from '@/services/pages';
import type { Id } from '@/state/records';
import { GRAY3, SPACE, TextStyles, WHITE } from '@/theme';
import { sameId } from '@/utils';

export const EMAIL = 1;
export const SMS = 2;
export const WHATSAPP = 3;

type Template = { id: Id } & Partial<EmailNotifyTemplate & SmsNotifyTemplate>;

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
export function ModalNotification({ type = EMAIL, isVisible, onClose, order }: Props) {
  const isMessage = type === SMS || type === WHATSAPP;
  const { data = [], ...templates } = useRecord<Template[]>(
    isMessage ? GET_SMS_NOTIFICATION_TEMPLATES_ACTION : GET_EMAIL_NOTIFICATION_TEMPLATES_ACTION,
  );
  const [chosen, setChosen] = useState<Id>();
  return (
    <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4} style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={[TextStyles.bold2, styles.name]}>
          {{ [SMS]: 'SMS', [WHATSAPP]: 'WhatsApp' }[type] ?? language.email}
        </Text>
        <Icon name="x" label="cancel" onPress={onClose} />
      </View>
      <ScrollView style={styles.list}>
        {templates.phase === 'loading' && <SkletonView style={styles.coming} />}
        {templates.phase === 'failed' && (
          <EmptyOrError text={language.loadFailed} onRetry={() => void templates.reload()} />
        )}
        {templates.phase === 'ready' && data.length === 0 && (
          <EmptyOrError text={language.no_notification_message_data} />
        )}
        {data.map(({ id, ...template }) => (
          <Touch
            key={id}
            role="radio"
            aria-checked={sameId(id, chosen)}
            onPress={() => setChosen(id)}
            style={styles.template}
          >
            <Text numberOfLines={1} style={[TextStyles.semiBold, styles.name]}>
              {template.email_notify_type_name ?? template.sms_notify_type_name}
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
            if (chosen !== undefined) void send(type, order.id, chosen);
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
