import type { SettlementRecord } from '@/actions/ServiceFacade';
import { Notice, Sum } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { Id } from '@/state/records';
import { RED } from '@/theme';
import { formatWithLocale } from '@/utils';

export const settlementPeriodText = ({
  start_date,
  end_date,
}: Pick<SettlementRecord, 'start_date' | 'end_date'>) =>
  `${formatWithLocale(start_date, 'dd MMM')} - ${formatWithLocale(end_date, 'dd MMM yyyy')}`;

export const PaidOn = ({ date }: { date?: string | null }) =>
  date ? (
    <Notice text={`${language.complete_settle_on} ${formatWithLocale(date, 'eeee, dd MMMM yyyy')}`} />
  ) : null;

type AmountProps = {
  label: string;
  /** Formatted by the service. */
  text?: string | null;
  /** The raw number; a negative one shows in red. */
  amount?: number | string;
};

export const AmountRow = ({ label, text, amount = 0 }: AmountProps) => (
  <Sum label={label} value={text} color={Number(amount) < 0 ? RED : undefined} />
);

export const openSale = (sale: { sales_order_id: Id; order_no: string }) =>
  NavigationService.navigate('TRANSACTION_NAVIGATOR', {
    screen: 'DETAIL_ORDER_SCREEN',
    params: { id: sale.sales_order_id, title: sale.order_no },
  });
