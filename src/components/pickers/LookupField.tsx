import { useState } from 'react';
import { language } from '@/languages';
import type { ReadRecord } from '@/services/factories';
import type { Id } from '@/state/records';
import { useRecord, type LoadedRecord } from '../hooks/useRecord';
import { InputList, type InputListProps } from './InputList';
import type { ListOption } from '../inputs/options';

type Passed = 'desc' | 'placeholder' | 'empty' | 'disabled' | 'renderItem';

type FieldProps<Row> = Pick<InputListProps<Row & { value: string }>, Passed> & {
  title: string;
  value?: ListOption | null;
  /** Receives the service's row, with its label as `value`. */
  onChange: (row: Row & { value: string }) => void;
  rows: LoadedRecord<Row[]>;
  textOf: (row: Row) => string | null | undefined;
};

/** A list with more options than this gets a search box. */
const MANY = 10;

/** For an `InputList`: shows that its options couldn't be read, and reads them again on a press. */
export const optionsRetry = ({ phase, reload }: Pick<LoadedRecord<unknown>, 'phase' | 'reload'>) =>
  phase === 'failed' && {
    errMsg: `${language.loadFailed} ${language.tryAgain}`,
    onPress: () => void reload(),
  };

/** A select field for rows that the screen has loaded, with local search and a retry after a failure. */
export function RowsField<Row extends { id: Id }>({ rows, textOf, ...field }: FieldProps<Row>) {
  const [search, setSearch] = useState('');
  const { data = [], phase } = rows;
  const options = data.map((row) => ({ ...row, value: textOf(row) ?? '' }));
  return (
    <InputList
      {...field}
      value={field.value ?? null}
      data={options.filter((option) => option.value.toLowerCase().includes(search.toLowerCase()))}
      search={phase === 'loading' || options.length > MANY}
      searched={search}
      onSearch={(_submitted, text) => setSearch(text.trim())}
      // Not only on closing: the closed box may still report a search when it loses the focus.
      onSelect={() => setSearch('')}
      loading={phase === 'loading'}
      moves={rows.moves}
      {...optionsRetry(rows)}
    />
  );
}

type Props<Row> = Omit<FieldProps<Row>, 'rows'> & {
  read: ReadRecord<Row[]>;
  /** The parent of the rows: a change refetches, and null disables the field until one is chosen. */
  parent?: Id | null;
  /** Offered until the rows are loaded, and when that fails. */
  fallback?: Row[] | null;
};

/** A select field that fetches its own short list of options. */
export function LookupField<Row extends { id: Id }>({ read, parent = '', fallback, ...field }: Props<Row>) {
  const rows = useRecord<Row[]>(async () => (parent === null ? { status: true, data: [] } : read()), {
    key: parent,
  });
  const offered =
    !rows.data && fallback?.length ? { ...rows, phase: 'ready' as const, data: fallback } : rows;
  // The key drops a search that was typed for another parent.
  return <RowsField key={parent} {...field} rows={offered} disabled={field.disabled || parent === null} />;
}
