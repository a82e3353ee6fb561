import { StyleSheet, Text, View } from 'react-native';
import type { SettlementRecord } from '@/actions/ServiceFacade';
import { Notice } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { Id } from '@/state/records';
import { GRAY3, RED, SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';

export const periodOf = ({ start_date, end_date }: Pick<SettlementRecord, 'start_date' | 'end_date'>) =>
  `${formatWithLocale(start_date, 'dd MMM')} - ${formatWithLocale(end_date, 'dd MMM yyyy')}`;

/** Says when the money has arrived, once it has. */
export const PaidOn = ({ date }: { date?: string | null }) =>
  date ? (
    <Notice text={`${language.complete_settle_on} ${formatWithLocale(date, 'eeee, dd MMMM yyyy')}`} />
  ) : null;

type AmountProps = {
  label: string;
  /** As the service writes it. */
  text?: string | null;
  /** The number behind it; below zero it shows in red. */
  amount?: number | string;
};

export const Amount = ({ label, text, amount = 0 }: AmountProps) => (
  <View style={styles.amount}>
    <Text style={[TextStyles.regular14GreyDark, styles.label]}>{label}</Text>
    <Text style={[TextStyles.semiBold, Number(amount) < 0 && { color: RED }]}>{text || '-'}</Text>
  </View>
);

/** Only a sale that is completed has its money paid out. */
export const openSale = (sale: { sales_order_id: Id; order_no: string }) =>
  NavigationService.navigate('TRANSACTION_NAVIGATOR', {
    screen: 'DETAIL_ORDER_SCREEN',
    params: { id: sale.sales_order_id, title: sale.order_no, status: 'Z' },
  });

const styles = StyleSheet.create({
  amount: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.l,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  label: { flex: 1 },
});
