import { useState } from 'react';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import { usePagedList } from '../lists/usePagedList';
import { ModalPickMultiple } from './ModalPickMultiple';
import { addPick, type Pickable } from './picks';

type Props<Item> = {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  action: (query: ListQuery) => Promise<ListResult<Item>>;
  /** The query for a search text; by default `search` with ten matches. */
  query?: (text: string) => ListQuery;
  selected: readonly Item[];
  /** Called with the full selection after each pick or removal. */
  onSelect: (items: Item[]) => void;
  /** `onSelect` waits for the Done button; the back arrow leaves the edits for the next opening. */
  waitsForDone?: boolean;
  /** Shows results before anything is typed, for short lists. */
  isInstantList?: boolean;
};

const tenMatches = (search: string): ListQuery => ({ search, per_page: 10 });

/** A dialog that searches the service and picks several records, such as products or customers. */
export function MultiPick<Item extends Pickable>({ action, query = tenMatches, ...props }: Props<Item>) {
  const { selected, onSelect } = props;
  const [hasSearched, setSearched] = useState(false);
  const found = usePagedList(action, { query: query(''), searchBy: query, enabled: hasSearched });

  function search(text = '') {
    setSearched(true);
    if (found.phase === 'failed' && found.search === text.trim()) found.retry();
    else found.setSearch(text);
  }

  const picking = props.waitsForDone
    ? ({ usingDoneToApply: true, onSelectData: onSelect } as const)
    : {
        onSelectData: (item: Item) => onSelect([...addPick(selected, item)]),
        removeItem: (place: number) => () => onSelect(selected.filter((_, index) => index !== place)),
      };
  return (
    <ModalPickMultiple
      {...picking}
      isInstantList={props.isInstantList}
      isVisible={props.isVisible}
      onClose={props.onClose}
      headerText={props.title}
      buttonText={language.modGlobal.done}
      data={found.items}
      phase={found.phase}
      selectedData={selected}
      onChangeText={search}
    />
  );
}
