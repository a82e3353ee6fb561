import { useState } from 'react';

/** For a dialog that loads when it is first opened and starts afresh each time: `number` is its key. */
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
