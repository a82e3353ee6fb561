import { View } from 'react-native';
import { sameId } from '@/utils/values';
import { FindField, type FindFieldProps } from '../documents/FindField';
import { Chips } from '../inputs/Chips';
import { addPick, pickId, pickLabel, type Pickable } from './picks';

type Passed = 'title' | 'placeholder' | 'read' | 'query' | 'searchBy';
type Props<Item> = Pick<FindFieldProps<Item>, Passed> & {
  picked: Item[];
  onPick: (records: Item[]) => void;
  disabled?: boolean;
  /** The caller lists the picks itself. */
  hasNoChips?: boolean;
};

/** `PickField` with suggestions under a search field in place of a dialog. */
export function TypedPickField<Item extends Pickable>(props: Props<Item>) {
  const { picked, onPick, disabled, hasNoChips, ...search } = props;
  return (
    <View>
      {!disabled && (
        <FindField
          {...search}
          searchOnMount={false}
          textOf={pickLabel}
          onPick={(found) => found && onPick([...addPick(picked, found)])}
        />
      )}
      {!hasNoChips && (
        <Chips
          chosen={picked.map((item) => ({ id: pickId(item), value: pickLabel(item) }))}
          onRemove={
            disabled ? undefined : ({ id }) => onPick(picked.filter((item) => !sameId(pickId(item), id)))
          }
        />
      )}
    </View>
  );
}
