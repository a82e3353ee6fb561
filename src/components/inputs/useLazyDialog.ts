import { useState } from 'react';

/**
 * Open state of a lazy dialog. Use `number` as its key to remount it on each opening; 0 means never opened.
 */
export function useLazyDialog() {
  const [number, setNumber] = useState(0);
  const [isOpen, setOpen] = useState(false);
  return {
    number,
    isOpen,
    open: () => {
      setNumber(number + 1);
      setOpen(true);
    },
    close: () => setOpen(false),
  };
}
