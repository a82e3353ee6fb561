import { useState } from 'react';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

const asId = (item: unknown) => item as Id;

/**
 * Multi-selection of up to `max` rows, in the order picked and starting with `before`. Holds ids, or whole
 * rows if `idOf` is given.
 */
export function usePicks<Item = Id>(
  max: number,
  idOf: (item: Item) => Id = asId,
  before: readonly Item[] = [],
) {
  const [picked, setPicked] = useState<Item[]>([...before]);
  const has = (item: Item) => picked.some((one) => sameId(idOf(one), idOf(item)));
  const isFull = picked.length >= max;
  return {
    picked,
    setPicked,
    untick: (ids: readonly Id[]) =>
      setPicked((now) => now.filter((one) => !ids.some((id) => sameId(id, idOf(one))))),
    has,
    /** The `pick` prop of a `PickRow`. */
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
