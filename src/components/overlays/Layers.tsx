import { useEffect, useState } from 'react';
import { createOverlay } from '@/state/overlays';
import { ModalLoadingLayer } from './ModalLoading';
import { ToastLayer } from './Toasts';

/** The windows that lie over one another; only the uppermost shows the news. */
const windows = createOverlay<readonly symbol[]>([]);

/** What lies over everything. Each dialog draws it too, since a dialog covers the app's own. */
export function Layers({ isOpen = true }: { isOpen?: boolean }) {
  const [own] = useState(() => Symbol('window'));
  useEffect(() => {
    if (!isOpen) return undefined;
    windows.show([...windows.get(), own]);
    return () => windows.show(windows.get().filter((other) => other !== own));
  }, [isOpen, own]);
  if (windows.useContent().at(-1) !== own) return null;
  return (
    <>
      <ModalLoadingLayer />
      <ToastLayer />
    </>
  );
}
