import type { KeyboardEvent } from 'react';

/** Props for handling keys on a control. `onKey` returns true to consume the key. */
export const keys = (onKey: (key: string) => boolean): object => ({
  onKeyDownCapture(event: KeyboardEvent) {
    if (!onKey(event.key)) return;
    event.preventDefault();
    event.stopPropagation();
  },
});
