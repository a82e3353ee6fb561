import { View } from 'react-native';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';
import { FindField, type FindFieldProps } from '../documents/FindField';
import { Chips } from '../inputs/Chips';

type Props<Row> = Omit<FindFieldProps<Row>, 'value' | 'onPick'> & {
  chosen: readonly Row[];
  onChange: (chosen: Row[]) => void;
};

/** Finds records by what is typed and collects them; each becomes a chip, and the field is free for the next one. */
export function FindMany<Row extends { id: Id }>({ chosen, onChange, ...field }: Props<Row>) {
  function add(row?: Row) {
    if (row && !chosen.some(({ id }) => sameId(id, row.id))) onChange([...chosen, row]);
  }
  return (
    <View>
      <FindField {...field} onPick={add} />
      <Chips
        chosen={chosen.map((row) => ({ id: row.id, value: field.textOf(row) }))}
        onRemove={(chip) => onChange(chosen.filter(({ id }) => !sameId(id, chip.id)))}
      />
    </View>
  );
}
