/*
 * Draws one deposit transaction as a pressable list row with its number, time, amount and, where
 * there is an expiry date, a badge. The transaction type decides the colour and the icon, while
 * the badge depends on the expiry fields alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { DepositTransactionRecord } from '@/actions/ServiceFacade';
import { Icon, Row, StatusBadge } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLACK, GREEN1, ORANGE, RED, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';
import { dayText } from './transactions';

type Props = { transaction: DepositTransactionRecord; onPress: () => void };

export function TransactionRow({ transaction, onPress }: Props) {
  const { transaction_no, transaction_time, fearned_amount, expiry_date, expired_status } = transaction;
  // Anything but D counts as a deduction here, so an unknown type also gets red and the minus
  // icon.
  const isReceived = transaction.transaction_type === 'D';
  const color = isReceived ? GREEN1 : RED;
  // Matches both the number 1 and the text "1". A missing status reads as not over and gives the
  // orange "until" badge.
  const isOver = String(expired_status) === '1';
  return (
    <Row
      title={transaction_no || '-'}
      subtitle={(transaction_time && formatWithLocale(transaction_time, 'dd MMM yyyy, HH:mm')) || '-'}
      onPress={onPress}
      right={
        <>
          <View style={styles.amount}>
            <Text style={[TextStyles.bold, { color }]}>{fearned_amount || '-'}</Text>
            {expiry_date ? (
              <StatusBadge
                text={`${isOver ? language.modCustomer.expired : language.until} ${dayText(expiry_date)}`}
                color={isOver ? BLACK : ORANGE}
              />
            ) : null}
          </View>
          <Icon name={isReceived ? 'plus-circle' : 'minus-circle'} color={color} container={styles.icon} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ amount: { alignItems: 'flex-end', gap: 4 }, icon: { width: 20 } });
