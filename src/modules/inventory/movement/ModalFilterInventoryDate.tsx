import { useState, type ComponentProps } from 'react';
import {
  afterDialog,
  FilterSheet,
  InputDateRange,
  type DateRangeValue,
  type Period,
} from '@/components/SharedComponents';
import { language } from '@/languages';

export type ByDate = { date?: DateRangeValue };

type Props = Pick<ComponentProps<typeof FilterSheet<ByDate>>, 'isVisible' | 'onClose' | 'sort'> & {
  /** Exports the report as shown, ignoring unapplied choices in this sheet. */
  onExport: () => unknown;
};

export function ModalFilterInventoryDate({ onExport, ...sheet }: Props) {
  const [date, setDate] = useState<Period>(null);
  return (
    <FilterSheet
      {...sheet}
      topButton={{ title: language.export, icon: 'download', onPress: () => afterDialog(onExport) }}
      more={date ? { date } : {}}
      onReset={() => setDate(null)}
    >
      <InputDateRange disableAll title={language.date} range={date} onChange={setDate} />
    </FilterSheet>
  );
}
