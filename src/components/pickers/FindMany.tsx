import { View } from 'react-native';
import { sameId } from '@/utils/values';
import { addPick, pickId, type Pickable } from './picks';
import { FindField, type FindFieldProps } from './FindField';
import { Chips } from '../inputs/Chips';

type Props<Item> = Omit<FindFieldProps<Item>, 'value' | 'onPick'> & {
  picked: readonly Item[];
  onPick: (records: Item[]) => void;
  /** Shows only the chips, which can't be removed. */
  disabled?: boolean;
  /** For a caller that renders the selection itself. */
  hasNoChips?: boolean;
};

/** Like `PickField`, but with inline suggestions instead of a dialog. */
export function FindMany<Item extends Pickable>(props: Props<Item>) {
  const { picked, onPick, disabled, hasNoChips, ...field } = props;
  return (
    <View>
      {!disabled && <FindField {...field} onPick={(found) => found && onPick([...addPick(picked, found)])} />}
      {!hasNoChips && (
        <Chips
          chosen={picked.map((item) => ({ id: pickId(item), value: field.textOf(item) }))}
          onRemove={
            disabled ? undefined : ({ id }) => onPick(picked.filter((item) => !sameId(pickId(item), id)))
          }
        />
      )}
    </View>
  );
}
