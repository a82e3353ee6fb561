import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  DELETE_PURCHASE_PAYMENT_ACTION,
  type PurchasePaymentRecord,
  type PurchaseRecord,
} from '@/actions/ServiceFacade';
import { Icon, ModalConfirmDelete, type DocumentHost } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { formatWithLocale } from '@/utils';

const byWhom = ({ payment_ref, user_name }: PurchasePaymentRecord) =>
  payment_ref ? `#${payment_ref}` : user_name || '-';

const lastTime = ({ modified_by, modified_time, created_time }: PurchasePaymentRecord) =>
  formatWithLocale(modified_by ? modified_time : created_time, 'dd/MM/yy, HH:mm');

type Props = Pick<DocumentHost, 'change'> & { purchase: PurchaseRecord };

export function Payments({ purchase, change }: Props) {
  const [asked, setAsked] = useState<Id>();
  const { payments = [] } = purchase;
  if (payments.length === 0) return null;
  return (
    <View style={styles.card}>
      <Text role="heading" style={TextStyles.bold1White}>
        {language.payment}
      </Text>
      {payments.map((payment) => (
        <View key={payment.id} style={styles.payment}>
          <View style={styles.texts}>
            <Text style={TextStyles.semiBoldWhite}>{payment.payment_account_name || '-'}</Text>
            <Text style={TextStyles.regularSmallWhite}>{byWhom(payment)}</Text>
          </View>
          <View style={styles.amount}>
            <Text style={TextStyles.semiBoldWhite}>{payment.fpayment_amount || '-'}</Text>
            <Text style={TextStyles.regularSmallWhite}>{lastTime(payment)}</Text>
          </View>
          {purchase.status !== 'X' && (
            <Icon
              name="x"
              color={WHITE}
              label="delete"
              onPress={() => setAsked(payment.id)}
              container={styles.remove}
            />
          )}
        </View>
      ))}
      <ModalConfirmDelete
        isVisible={asked !== undefined}
        onClose={() => setAsked(undefined)}
        delay={350}
        onConfirm={() =>
          asked !== undefined &&
          void change(() => DELETE_PURCHASE_PAYMENT_ACTION({ id: purchase.id, pk: asked }), {
            press: `deletePayment ${asked}`,
          })
        }
        text={language.confirm_delete}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: SPACE.m,
    padding: SPACE.m,
    gap: SPACE.m,
    borderRadius: 8,
    backgroundColor: PRIMARY_COLOR,
  },
  payment: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  texts: { flex: 1 },
  amount: { alignItems: 'flex-end' },
  remove: { width: 32, marginRight: -SPACE.s },
});
