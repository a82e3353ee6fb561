import { createPortalContext } from '../overlays/portalContexts';

/** Disables the primary buttons below this provider, such as Save and Pay while the record is stale. */
export const MainButtonsDisabled = createPortalContext(false);
