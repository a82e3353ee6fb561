import { useEffect, useEffectEvent, useState, type ComponentProps } from 'react';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/makers';
import { Input } from '../inputs/Input';
import type { Suggestion } from '../inputs/useSuggestions';
import { usePagedList } from '../lists/usePagedList';

export type FindFieldProps<Row> = Pick<
  ComponentProps<typeof Input>,
  'title' | 'desc' | 'placeholder' | 'alwaysShowSuggestions' | 'maxSuggestionHeight' | 'renderLeftComponent'
> & {
  /** The text of what is chosen; a field that only hands over what is picked has none, and is empty again. */
  value?: string | null;
  /** With none when the field is emptied. */
  onPick: (row?: Row) => void;
  read: (query: ListQuery) => Promise<ListResult<Row>>;
  query?: ListQuery;
  /** How a text is asked for, where that is not `search`. */
  searchBy?: (text: string) => ListQuery;
  /** What the rows depend on beside the query: another one asks anew. */
  of?: unknown;
  textOf: (row: Row) => string;
  /** What else a row of the list shows. */
  moreOf?: (row: Row) => Pick<Suggestion, 'rightComponent' | 'badge'>;
  searchAfter?: number;
};

/** Finds a record by what is typed. A text that picks nothing leaves the choice as it was. */
export function FindField<Row extends object>(props: FindFieldProps<Row>) {
  const { value, onPick, read, query, searchBy, of, textOf, moreOf, searchAfter = 300, ...input } = props;
  const [typed, setTyped] = useState<string>();
  const found = usePagedList(read, { query, searchBy, key: of });
  const search = useEffectEvent(found.setSearch);
  useEffect(() => {
    const timer = setTimeout(() => search(typed ?? ''), typed ? searchAfter : 0);
    return () => clearTimeout(timer);
  }, [typed, searchAfter]);
  // Rows of an older text would go away under the finger.
  const isAnswered = found.phase === 'ready' && found.search === (typed ?? '').trim();

  return (
    <Input
      alwaysShowSuggestions
      {...input}
      value={typed ?? value ?? ''}
      errMsg={found.phase === 'failed' && language.loadFailed}
      clearOnSelect={!('value' in props)}
      suggestions={
        isAnswered ? found.items.map((row) => ({ row, value: textOf(row), ...moreOf?.(row) })) : undefined
      }
      onChangeText={(text, picked) => {
        setTyped(picked ? undefined : text);
        if (picked || !text) onPick(picked?.row);
      }}
      onEndEditing={() => setTyped(undefined)}
    />
  );
}
