import { useState } from 'react';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { useRecord } from '../hooks/useRecord';
import { InputList } from '../inputs/InputList';
import type { ListOption } from '../inputs/options';

type Props<Row> = {
  title: string;
  placeholder: string;
  value?: ListOption | null;
  /** Gets the row as the service keeps it, with the text that shows as its `value`. */
  onChange: (row: Row & { value: string }) => void;
  read: () => Promise<{ status: boolean; data: unknown }>;
  textOf: (row: Row) => string;
  /** What the rows belong to: another one asks anew, and nothing waits for a choice. */
  of?: Id | null;
};

/** From here on a list has a search box. */
const MANY = 10;

/** Chooses from a short list of the service: waits for it, searches in it, and asks again after a failure. */
export function LookupField<Row extends { id: Id }>(props: Props<Row>) {
  const { title, placeholder, value, onChange, read, textOf, of = '' } = props;
  const {
    data = [],
    phase,
    reload,
  } = useRecord<Row[]>(async () => (of === null ? { status: true, data: [] } : read()), { key: of });
  const [search, setSearch] = useState('');
  const options = data.map((row) => ({ ...row, value: textOf(row) }));
  const hasFailed = phase === 'failed';
  return (
    <InputList
      title={title}
      placeholder={placeholder}
      value={value ?? null}
      data={options.filter((option) => option.value.toLowerCase().includes(search.toLowerCase()))}
      disabled={of === null}
      search={phase === 'loading' || options.length > MANY}
      onSearch={(_submitted, text) => setSearch(text.trim())}
      loading={phase === 'loading'}
      errMsg={hasFailed && language.loadFailed}
      onPress={hasFailed ? () => void reload() : undefined}
      onChange={onChange}
    />
  );
}
