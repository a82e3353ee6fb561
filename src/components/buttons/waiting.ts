import { createPortalContext } from '../overlays/portalContexts';

/** Disables the main buttons below it, as Save and Pay in the foot of a page whose record is stale. */
export const MainButtonsDisabled = createPortalContext(false);
