/*
 * Provides the filter row of the dashboard: a period button followed by one button per list of
 * choices. Each choice button opens a sheet built from a loaded record and passes the chosen row
 * to its caller, which keeps the value. Only the open state of each sheet lives here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DashboardPeriod } from '@/actions/ServiceFacade';
import { ModalOptions, type LoadedRecord, type SheetOption } from '@/components/SharedComponents';
import { language } from '@/languages';
import { RED, SPACE } from '@/theme';
import { FilterButton } from './FilterButton';
import { PeriodButton } from './PeriodButton';

export type Choice = { id: number; name: string; logo_xs?: string | null };
/** The "no filter" option. */
export const NO_FILTER: Choice = { id: 0, name: '' };

type OneProps = {
  /** The label while nothing is chosen. */
  title: string;
  icon?: string;
  rows: LoadedRecord<Choice[]>;
  chosen: Choice;
  onChoose: (choice: Choice) => void;
};

export function ChoiceButton({ title, icon = 'filter', rows, chosen, onChoose }: OneProps) {
  const [isOpen, setOpen] = useState(false);
  // The first option is a copy of `NO_FILTER` that carries the title as its name. Callers
  // therefore have to test for `id` 0 and not compare with `NO_FILTER` itself. Until the rows are
  // loaded, this is the only choice.
  const options: SheetOption[] = [{ ...NO_FILTER, name: title }, ...(rows.data ?? [])].map((row) => ({
    option: row.name,
    handler: () => {
      setOpen(false);
      onChoose(row);
    },
  }));
  // After a failed load a red retry row ends the list. Its handler leaves the sheet open, so the
  // rows can appear in place once they arrive.
  if (rows.phase === 'failed')
    options.push({
      option: `${language.loadFailed} ${language.tryAgain}`,
      icon: { name: 'refresh-cw', color: RED },
      textStyle: { color: RED },
      handler: () => void rows.reload(),
    });
  return (
    <>
      <FilterButton
        icon={icon}
        logo={chosen.logo_xs}
        text={chosen.id ? chosen.name : title}
        isOpen={isOpen}
        onPress={() => {
          // Opening the sheet after a failure already starts a new attempt, without waiting for
          // the retry row to be pressed.
          if (rows.phase === 'failed') void rows.reload();
          setOpen(true);
        }}
      />
      <ModalOptions isVisible={isOpen} onClose={() => setOpen(false)} options={options} title={title} />
    </>
  );
}

type Props = {
  period: DashboardPeriod;
  onPeriod: (period: DashboardPeriod) => void;
  /**
   * Titles must differ from one another, because they are the React keys of the buttons.
   */
  choices: OneProps[];
};

export const Filters = ({ period, onPeriod, choices }: Props) => (
  <View style={styles.row}>
    <PeriodButton period={period} onChange={onPeriod} />
    {choices.map((choice) => (
      <ChoiceButton key={choice.title} {...choice} />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s } });
