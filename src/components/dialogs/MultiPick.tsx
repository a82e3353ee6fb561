import { useRef, useState } from 'react';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/makers';
import { ModalPickMultiple } from './ModalPickMultiple';
import { addPick, type Pickable } from './picks';

type Props<Item> = {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  action: (query: ListQuery) => Promise<ListResult<Item>>;
  /** How a text is asked for, where that is not `search` with ten matches. */
  query?: (text: string) => ListQuery;
  selected: readonly Item[];
  /** The whole new list, once the user is done; with `isAtOnce` after each pick. */
  onSelect: (items: Item[]) => void;
  isAtOnce?: boolean;
  /** The field that tells records apart, where that is not `id`. */
  idField?: string;
  /** Shows what there is before anything is typed, for short lists. */
  isInstantList?: boolean;
};

const tenMatches = (search: string): ListQuery => ({ search, per_page: 10 });

/** Collects several records of the service: products, groups, brands, customers. */
export function MultiPick<Item extends Pickable>({ action, query = tenMatches, ...props }: Props<Item>) {
  const { selected, onSelect, idField = 'id' } = props;
  const [found, setFound] = useState<Item[]>([]);
  const [phase, setPhase] = useState<'searching' | 'found' | 'failed'>('found');
  const question = useRef(0);

  async function search(text = '') {
    question.current += 1;
    const mine = question.current;
    setPhase('searching');
    const { status, data } = await action(query(text));
    if (mine !== question.current) return;
    setFound(data);
    setPhase(status ? 'found' : 'failed');
  }

  const picking = props.isAtOnce
    ? {
        onSelectData: (item: Item) => onSelect([...addPick(selected, item, idField)]),
        removeItem: (place: number) => () => onSelect(selected.filter((_, index) => index !== place)),
      }
    : ({ usingDoneToApply: true, usingDoneToApplyCustomCheck: idField, onSelectData: onSelect } as const);
  return (
    <ModalPickMultiple
      {...picking}
      isInstantList={props.isInstantList}
      isVisible={props.isVisible}
      onClose={props.onClose}
      headerText={props.title}
      buttonText={language.modGlobal.done}
      data={found}
      phase={phase}
      selectedData={selected}
      onChangeText={(text) => void search(text)}
    />
  );
}
