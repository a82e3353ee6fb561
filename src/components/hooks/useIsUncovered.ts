import { use } from 'react';
import { IsTopmost } from '../overlays/PortalHost';
import { useIsScreenFocused } from './useIsScreenFocused';

/** Whether neither another screen nor a dialog covers this one. */
export function useIsUncovered() {
  const isTopmost = use(IsTopmost);
  return useIsScreenFocused() && isTopmost;
}
