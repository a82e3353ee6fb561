import { useState } from 'react';
import type { DashboardPeriod } from '@/actions/ServiceFacade';
import { DatePickerDashboardFranchisor } from './DatePickerDashboardFranchisor';
import { FilterButton } from './FilterButton';
import { inEnglish, periodTitle } from './period';

type Props = { period: DashboardPeriod; onChange: (period: DashboardPeriod) => void };

export function PeriodButton({ period, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [opening, setOpening] = useState(0);
  return (
    <>
      <FilterButton
        icon="calendar"
        text={periodTitle(period)}
        desc={[period.dateStart, period.dateEnd].map((day) => inEnglish(day, 'dd MMM')).join(' - ')}
        isOpen={isOpen}
        onPress={() => {
          setOpening(opening + 1);
          setOpen(true);
        }}
      />
      <DatePickerDashboardFranchisor
        key={opening}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        period={period}
        onApply={onChange}
      />
    </>
  );
}
