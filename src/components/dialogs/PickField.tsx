import { useState, type ComponentProps } from 'react';
import { sameId } from '@/utils/values';
import { InputList } from '../inputs/InputList';
import { MultiPick } from './MultiPick';
import { pickId, pickLabel, type Pickable } from './picks';

type Passed = 'action' | 'query' | 'isInstantList';
type Props<Item extends Pickable> = Pick<ComponentProps<typeof MultiPick<Item>>, Passed> & {
  title: string;
  placeholder: string;
  desc?: string;
  /** What the chip of a record says, where that is not its whole name. */
  chipOf?: (name: string) => string;
  picked: Item[];
  onPick: (records: Item[]) => void;
  disabled?: boolean;
  /** The caller lists the picks itself. */
  hasNoChips?: boolean;
};

const wholeName = (name: string) => name;

/** Several records, picked in a dialog of their own and shown as chips. */
export function PickField<Item extends Pickable>(props: Props<Item>) {
  const { picked, onPick, chipOf = wholeName, action, query, isInstantList, hasNoChips, ...look } = props;
  const [isPicking, setPicking] = useState(false);
  return (
    <>
      <InputList
        {...look}
        multi
        value={(hasNoChips ? [] : picked).map((item) => ({
          id: pickId(item),
          value: chipOf(pickLabel(item)),
        }))}
        onChange={(left) => onPick(picked.filter((item) => left.some(({ id }) => sameId(id, pickId(item)))))}
        onPress={() => setPicking(true)}
      />
      <MultiPick
        isVisible={isPicking}
        onClose={() => setPicking(false)}
        title={look.placeholder}
        action={action}
        query={query}
        isInstantList={isInstantList}
        selected={picked}
        onSelect={onPick}
      />
    </>
  );
}
