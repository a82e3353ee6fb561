import { useState, type ComponentProps } from 'react';
import { sameId } from '@/utils/values';
import { InputList } from './InputList';
import { MultiPick } from './MultiPick';
import { pickId, pickLabel, type Pickable } from './picks';

type Passed = 'action' | 'query' | 'isInstantList';
type Props<Item extends Pickable> = Pick<ComponentProps<typeof MultiPick<Item>>, Passed> & {
  title: string;
  placeholder: string;
  desc?: string;
  /** Maps a record's name to its chip's text. */
  chipOf?: (name: string) => string;
  picked: Item[];
  onPick: (records: Item[]) => void;
  disabled?: boolean;
  /** For a caller that renders the selection itself. */
  hasNoChips?: boolean;
};

const wholeName = (name: string) => name;

/** A multi-select field that opens `MultiPick` and shows the selection as chips. */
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
