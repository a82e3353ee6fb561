import { useState } from 'react';
import { useOnce } from '@/components/SharedComponents';
import type { ActionResult } from '@/services/makers';
import type { Id } from '@/state/records';
import { useOpening } from './useOpening';

/** The form over a list: empty to add a record, or with what was read of one. */
export function useContentForm<Detail>(read: (id: Id) => Promise<ActionResult<Detail>>) {
  const { key, dialog, open } = useOpening<Detail>();
  const [reading, setReading] = useState<Id>();
  const [edit] = useOnce(async (id: Id) => {
    setReading(id);
    const { status, data } = await read(id);
    setReading(undefined);
    if (status) open(data);
  });
  return {
    key,
    dialog,
    /** For the list: how it opens the form, and the record that is on its way. */
    list: { add: () => open(), edit: (id: Id) => void edit(id), reading },
  };
}
