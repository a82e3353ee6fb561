import type { DashboardPeriod } from '@/actions/ServiceFacade';
import { useLazyDialog } from '@/components/SharedComponents';
import { DatePickerDashboardFranchisor } from './DatePickerDashboardFranchisor';
import { FilterButton } from './FilterButton';
import { inEnglish, periodTitle } from './period';

type Props = { period: DashboardPeriod; onChange: (period: DashboardPeriod) => void };

export function PeriodButton({ period, onChange }: Props) {
  const dialog = useLazyDialog();
  return (
    <>
      <FilterButton
        icon="calendar"
        text={periodTitle(period)}
        desc={[period.dateStart, period.dateEnd].map((day) => inEnglish(day, 'dd MMM')).join(' - ')}
        isOpen={dialog.isOpen}
        onPress={dialog.open}
      />
      <DatePickerDashboardFranchisor
        key={dialog.number}
        isVisible={dialog.isOpen}
        onClose={dialog.close}
        period={period}
        onApply={onChange}
      />
    </>
  );
}
