import { StyleSheet, Text, View } from 'react-native';
import {
  DELETE_PURCHASE_PAYMENT_ACTION,
  type PurchasePaymentRecord,
  type PurchaseRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, Icon } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { formatWithLocale } from '@/utils';

const byWhom = ({ payment_ref, user_name }: PurchasePaymentRecord) =>
  payment_ref ? `#${payment_ref}` : user_name || '-';

const lastTime = ({ modified_by, modified_time, created_time }: PurchasePaymentRecord) =>
  formatWithLocale(modified_by ? modified_time : created_time, 'dd/MM/yy, HH:mm');

export function Payments({ purchase }: { purchase: PurchaseRecord }) {
  const { id, payments = [] } = purchase;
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
            <DeleteRecord
              question={[language.confirm_delete, payment.fpayment_amount, lastTime(payment)].join('\n')}
              onDelete={() => DELETE_PURCHASE_PAYMENT_ACTION({ id, pk: payment.id })}
              onDeleted={() => undefined}
              renderButton={(button) => (
                <Icon name="x" color={WHITE} label="delete" container={styles.remove} {...button} />
              )}
            />
          )}
        </View>
      ))}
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
