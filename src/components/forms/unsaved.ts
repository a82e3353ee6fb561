import { useEffect, useState } from 'react';
import { createPortalContext } from '../overlays/portalContexts';

let changed = 0;

/** Whether something would be lost if all screens were closed. */
export const hasUnsavedEdits = () => changed > 0;

/** Tells `hasUnsavedEdits` of edits that are neither in a draft nor typed into a form. */
export function useUnsaved(isChanged: boolean) {
  useEffect(() => {
    if (!isChanged) return undefined;
    changed += 1;
    return () => void (changed -= 1);
  }, [isChanged]);
}

/** Called by each text field of a form that is typed in. */
export const OnTyping = createPortalContext<(() => void) | undefined>(undefined);

/** For the frame of a form, which may hold what is typed in plain state. */
export function useTyped() {
  const [isTyped, setTyped] = useState(false);
  useUnsaved(isTyped);
  return setTyped;
}
