import { useState, type ComponentProps } from 'react';
import { FilterSheet, InputDate, useToday } from '@/components/SharedComponents';
import { language } from '@/languages';

export type DayFilter = { date?: string };
type Props = Pick<ComponentProps<typeof FilterSheet<DayFilter>>, 'isVisible' | 'onClose'>;

/** Filters the opening cash by day, today unless another was picked. */
export function ModalFilter(props: Props) {
  const today = useToday();
  const [date, setDate] = useState<string>();
  return (
    <FilterSheet
      {...props}
      more={{ date }}
      sort={[
        { value: 'user_name', name: language.cashier },
        { value: 'shift_name', name: language.shift },
        { value: 'begin_amount', name: language.initialCash },
        { value: 'closing_amount', name: language.closingCash },
      ]}
    >
      <InputDate title={language.date} value={date ?? today} onChange={setDate} />
    </FilterSheet>
  );
}
