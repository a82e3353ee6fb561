import { useState } from 'react';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

const asId = (item: unknown) => item as Id;

/**
 * The rows of a list that were picked, in the order of picking and no more than `most`: their ids, or the whole
 * rows where `idOf` tells them apart. It begins with those that were picked `before`.
 */
export function usePicks<Item = Id>(
  most: number,
  idOf: (item: Item) => Id = asId,
  before: readonly Item[] = [],
) {
  const [picked, setPicked] = useState<Item[]>([...before]);
  const has = (item: Item) => picked.some((one) => sameId(idOf(one), idOf(item)));
  const isFull = picked.length >= most;
  return {
    picked,
    setPicked,
    has,
    /** For a row: whether it is picked or could be, and what a press on it does. */
    of: (item: Item) => ({
      isPicked: has(item),
      isBlocked: isFull && !has(item),
      toggle: () => {
        if (has(item)) setPicked(picked.filter((one) => !sameId(idOf(one), idOf(item))));
        else if (!isFull) setPicked([...picked, item]);
      },
    }),
  };
}
