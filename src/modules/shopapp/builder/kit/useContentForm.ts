import { useState } from 'react';
import { useOnce } from '@/components/SharedComponents';
import type { ActionResult } from '@/services/makers';
import type { Id } from '@/state/records';

/** The form over a list: empty to add a record, or with what was read of one. */
export function useContentForm<Detail>(read: (id: Id) => Promise<ActionResult<Detail>>) {
  /** Each opening has a number, and so starts afresh. */
  const [form, setForm] = useState({ key: 0, isVisible: false, record: undefined as Detail | undefined });
  const [reading, setReading] = useState<Id>();
  const open = (record?: Detail) =>
    setForm((before) => (before.isVisible ? before : { key: before.key + 1, isVisible: true, record }));
  const [edit] = useOnce(async (id: Id) => {
    setReading(id);
    const { status, data } = await read(id);
    setReading(undefined);
    if (status) open(data);
  });
  const { key, ...shown } = form;
  return {
    /** For the list: how it opens the form, and the record that is on its way. */
    list: { add: () => open(), edit: (id: Id) => void edit(id), reading },
    key,
    dialog: { ...shown, onClose: () => setForm((before) => ({ ...before, isVisible: false })) },
  };
}

export type FormProps<Detail> = { record?: Detail; isVisible: boolean; onClose: () => void };
