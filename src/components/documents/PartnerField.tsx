import { useEffect, useEffectEvent, useState } from 'react';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/makers';
import type { Id } from '@/state/records';
import { Input } from '../inputs/Input';
import { usePagedList } from '../lists/usePagedList';

type Props<Row> = {
  title: string;
  desc?: string;
  /** The name of whoever is chosen. */
  value?: string | null;
  /** With none when the field is emptied. */
  onPick: (row?: Row) => void;
  read: (query: ListQuery) => Promise<ListResult<Row>>;
  textOf?: (row: Row) => string;
};

const SEARCH_AFTER = 300;
const byName = { search: '', sort_column: 'name', sort_type: 'asc' };

/** Finds a customer or a supplier by what is typed. A text that picks nobody leaves the choice as it was. */
export function PartnerField<Row extends { id: Id; name?: string | null }>(props: Props<Row>) {
  const { value, onPick, textOf = ({ name }) => name ?? '' } = props;
  const [typed, setTyped] = useState<string>();
  const found = usePagedList(props.read, { query: byName });
  const search = useEffectEvent(found.setSearch);
  useEffect(() => {
    const timer = setTimeout(() => search(typed ?? ''), typed ? SEARCH_AFTER : 0);
    return () => clearTimeout(timer);
  }, [typed]);

  return (
    <Input
      title={props.title}
      desc={props.desc}
      value={typed ?? value ?? ''}
      errMsg={found.phase === 'failed' && language.loadFailed}
      alwaysShowSuggestions
      suggestions={
        found.phase === 'ready' ? found.items.map((row) => ({ ...row, value: textOf(row) })) : undefined
      }
      onChangeText={(text, row) => {
        setTyped(row ? undefined : text);
        if (row || !text) onPick(row);
      }}
      onEndEditing={() => setTyped(undefined)}
    />
  );
}
