import type { KeyboardEvent } from 'react';

/** Spread over a control that answers to more keys than a press; true from `onKey` says that it has used the key. */
export const keys = (onKey: (key: string) => boolean): object => ({
  onKeyDownCapture(event: KeyboardEvent) {
    if (!onKey(event.key)) return;
    event.preventDefault();
    event.stopPropagation();
  },
});
