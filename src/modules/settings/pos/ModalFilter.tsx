import { useState, type ComponentProps } from 'react';
import { FilterSheet, InputDate, useToday } from '@/components/SharedComponents';
import { language } from '@/languages';

/** Without a date, the list shows today. */
export type DayFilter = { date?: string };
type Props = Pick<ComponentProps<typeof FilterSheet<DayFilter>>, 'isVisible' | 'onClose'>;

/** Filters by day and shift. Reset keeps the day. */
export function ModalFilter(props: Props) {
  const [date, setDate] = useState<string>();
  const today = useToday();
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
