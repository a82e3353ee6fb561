import { use, useEffect, useState } from 'react';
import { createPortalContext } from '../overlays/portalContexts';

/** Whether this is in a page of the menu. */
export const IsMenuPage = createPortalContext(false);

const changed = { menu: 0, others: 0 };

/** Whether something would be lost if all screens were closed, or with `keepsMenu`, all but the menu's own pages. */
export const hasUnsavedEdits = (keepsMenu = false) => changed.others > 0 || (!keepsMenu && changed.menu > 0);

/** Tells `hasUnsavedEdits` of edits that are neither in a draft nor typed into a form. */
export function useUnsaved(isChanged: boolean) {
  const place = use(IsMenuPage) ? 'menu' : 'others';
  useEffect(() => {
    if (!isChanged) return undefined;
    changed[place] += 1;
    return () => void (changed[place] -= 1);
  }, [isChanged, place]);
}

/** Called by each text field of a form that is typed in. */
export const OnTyping = createPortalContext<(() => void) | undefined>(undefined);

/** For the frame of a form, which may hold what is typed in plain state. */
export function useTyped() {
  const [isTyped, setTyped] = useState(false);
  useUnsaved(isTyped);
  return setTyped;
}
