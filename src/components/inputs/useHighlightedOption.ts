import { useState } from 'react';

/** Arrow key navigation through an open list while its field keeps the focus. */
export function useHighlightedOption<Item>(items: readonly Item[] | undefined, pick: (item: Item) => void) {
  const [marked, mark] = useState(-1);

  /** Returns whether the key was handled. */
  function onKey(key: string) {
    const step = { ArrowDown: 1, ArrowUp: -1 }[key];
    const item = items?.[marked];
    if (step && items?.length) mark(Math.max(marked + step + items.length, 0) % items.length);
    else if (key === 'Enter' && item) pick(item);
    else return false;
    return true;
  }

  return { marked, mark, onKey };
}
