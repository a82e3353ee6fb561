import { useState } from 'react';
import { useSingleFlight } from '@/components/SharedComponents';
import type { ActionResult } from '@/services/factories';
import type { Id } from '@/state/records';
import { useRecordDialog } from './useRecordDialog';

/** State of a list's form dialog: opens with a record's loaded detail, or empty for adding. */
export function useDetail<Detail>(read: (id: Id) => Promise<ActionResult<Detail>>) {
  const { key, dialog, open } = useRecordDialog<Detail>();
  const [reading, setReading] = useState<Id>();
  const [show] = useSingleFlight(async (id: Id) => {
    setReading(id);
    const { status, data } = await read(id);
    setReading(undefined);
    if (status) open(data);
  });
  return {
    key,
    dialog,
    add: () => open(),
    show: (id: Id) => void show(id),
    /** The id of the record that is loading. */
    reading,
  };
}
