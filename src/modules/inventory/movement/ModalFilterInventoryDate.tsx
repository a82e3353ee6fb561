import type { ComponentProps } from 'react';
import {
  afterDialog,
  FilterSheet,
  InputDateRange,
  TODAY,
  usePeriod,
  type PeriodChoice,
} from '@/components/SharedComponents';
import { language } from '@/languages';

export type ByDate = { date?: PeriodChoice };

type Props = Pick<ComponentProps<typeof FilterSheet<ByDate>>, 'isVisible' | 'onClose' | 'sort'> & {
  /** Exports the report as shown, ignoring unapplied choices in this sheet. */
  onExport: () => unknown;
};

export function ModalFilterInventoryDate({ onExport, ...sheet }: Props) {
  const period = usePeriod(TODAY);
  return (
    <FilterSheet
      {...sheet}
      topButton={{ title: language.export, icon: 'download', onPress: () => afterDialog(onExport) }}
      more={{ date: period.choice }}
      onReset={period.reset}
    >
      <InputDateRange title={language.date} {...period.field} />
    </FilterSheet>
  );
}
