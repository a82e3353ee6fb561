import type { ComponentProps } from 'react';
import {
  ALL_DATES,
  FilterSheet,
  InputDateRange,
  useFilter,
  usePeriod,
  type PeriodChoice,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { exportTitle } from './exports';

type DateFilter = { date?: PeriodChoice };

/** The filter of a list of payouts, which is marked as filtered only if something was chosen. */
export function useDatedFilter(sort_column: string) {
  const filter = useFilter<DateFilter>({ sort_column, sort_type: 'desc' });
  return { ...filter, isOn: Object.values(filter.value ?? {}).some(Boolean) };
}

type SheetProps = ComponentProps<typeof FilterSheet<DateFilter>>;
type Props = Pick<SheetProps, 'isVisible' | 'onClose'>;

function DatedFilter(props: SheetProps) {
  const period = usePeriod(ALL_DATES, { hasAll: true });
  return (
    <FilterSheet<DateFilter> {...props} more={{ date: period.choice }} onReset={period.reset}>
      <InputDateRange title={language.date} {...period.field} />
    </FilterSheet>
  );
}

export const ModalFilterFunds = ({ onExport, ...props }: Props & { onExport: () => void }) => (
  <DatedFilter
    {...props}
    topButton={{
      title: exportTitle(),
      icon: 'download',
      onPress: onExport,
    }}
    statusTitle={language.modSettlement.disburS}
    statuses={[
      { value: '', name: language.all },
      { value: '0', name: language.processed },
      { value: '1', name: language.done },
    ]}
    usualSort="start_date"
    sort={[
      { value: 'start_date', name: language.date },
      { value: 'settlement_amount', name: language.total },
      { value: 'settled_status', name: language.status },
    ]}
  />
);

export const CASH = 'cash';
export const ONLINE = 'online';

export const ModalFilterOnline = (props: Props) => (
  <DatedFilter
    {...props}
    statusTitle={language.paymentType}
    statuses={[
      { value: '', name: language.all },
      { value: CASH, name: language.payments.cash },
      { value: ONLINE, name: language.onlinePayment },
    ]}
    usualSort="settlement_date"
    sort={[
      { value: 'settlement_date', name: language.date },
      { value: 'total_amount', name: language.total },
      { value: 'is_settled', name: language.status },
    ]}
  />
);
