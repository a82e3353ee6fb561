import { useState, type ComponentProps } from 'react';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';
import { InputList } from '../inputs/InputList';
import { MultiPick } from './MultiPick';

type Named = { id: Id; name: string };

type Passed = 'action' | 'query' | 'isInstantList' | 'isAtOnce';
type Props<Item> = Pick<ComponentProps<typeof MultiPick<Item & Named>>, Passed> & {
  title: string;
  placeholder: string;
  desc?: string;
  /** What the chip of a record says, where that is not its whole name. */
  chipOf?: (name: string) => string;
  picked: Item[];
  onPick: (records: Item[]) => void;
  disabled?: boolean;
};

/** Several records, picked in a dialog of their own and shown as chips. */
export function PickField<Item extends Named>(props: Props<Item>) {
  const { picked, onPick, chipOf = (name) => name, action, query, isInstantList, isAtOnce, ...look } = props;
  const [isPicking, setPicking] = useState(false);
  return (
    <>
      <InputList
        {...look}
        multi
        value={picked.map(({ id, name }) => ({ id, value: chipOf(name) }))}
        onChange={(left) => onPick(picked.filter(({ id }) => left.some((one) => sameId(one.id, id))))}
        onPress={() => setPicking(true)}
      />
      <MultiPick
        isVisible={isPicking}
        onClose={() => setPicking(false)}
        title={look.placeholder}
        action={action}
        query={query}
        isInstantList={isInstantList}
        isAtOnce={isAtOnce}
        selected={picked}
        onSelect={onPick}
      />
    </>
  );
}
