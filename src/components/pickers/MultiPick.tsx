import { useRef, useState } from 'react';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import { ModalPickMultiple } from './ModalPickMultiple';
import { addPick, type Pickable } from './picks';

type Props<Item> = {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  action: (query: ListQuery) => Promise<Pick<ListResult<Item>, 'status' | 'data'>>;
  /** The query for a search text; by default `search` with ten matches. */
  query?: (text: string) => ListQuery;
  selected: readonly Item[];
  /** Called with the full selection after each pick or removal. */
  onSelect: (items: Item[]) => void;
  /** `onSelect` waits for the Done button, and the back arrow discards the edits. */
  waitsForDone?: boolean;
  /** Shows results before anything is typed, for short lists. */
  isInstantList?: boolean;
};

const tenMatches = (search: string): ListQuery => ({ search, per_page: 10 });

/** A dialog that searches the service and picks several records, such as products or customers. */
export function MultiPick<Item extends Pickable>({ action, query = tenMatches, ...props }: Props<Item>) {
  const { selected, onSelect } = props;
  const [found, setFound] = useState<Item[]>([]);
  const [phase, setPhase] = useState<'searching' | 'found' | 'failed'>('found');
  const latestRequest = useRef(0);

  async function search(text = '') {
    latestRequest.current += 1;
    const request = latestRequest.current;
    setPhase('searching');
    const { status, data } = await action(query(text));
    if (request !== latestRequest.current) return;
    setFound(data);
    setPhase(status ? 'found' : 'failed');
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
      data={found}
      phase={phase}
      selectedData={selected}
      onChangeText={(text) => void search(text)}
    />
  );
}
