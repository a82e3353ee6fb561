import { useEffect, useState } from 'react';
import { createOverlay } from '@/state/overlays';

/** The windows that lie over one another: the app's own, and each dialog. */
const windows = createOverlay<readonly symbol[]>([]);

/** Whether an open window is the uppermost one. */
export function useTopmost(isOpen = true) {
  const [own] = useState(() => Symbol('window'));
  useEffect(() => {
    if (!isOpen) return undefined;
    windows.show([...windows.get(), own]);
    return () => windows.show(windows.get().filter((other) => other !== own));
  }, [isOpen, own]);
  return windows.useContent().at(-1) === own;
}
