import { useState } from 'react';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

/** The rows of a list that were picked, in the order of picking and no more than `most`. */
export function usePicks(most: number) {
  const [picked, setPicked] = useState<Id[]>([]);
  const has = (id: Id) => picked.some((one) => sameId(one, id));
  const isFull = picked.length >= most;
  return {
    picked,
    setPicked,
    has,
    /** For a row: whether it is picked or could be, and what a press on it does. */
    of: (id: Id) => ({
      isPicked: has(id),
      isBlocked: isFull && !has(id),
      toggle: () => {
        if (has(id)) setPicked(picked.filter((one) => !sameId(one, id)));
        else if (!isFull) setPicked([...picked, id]);
      },
    }),
  };
}
