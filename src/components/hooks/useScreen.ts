import { use } from 'react';
import { useWindowDimensions } from 'react-native';
import { TABLET_FROM } from '@/constants/screen';
import { createPortalContext } from '../overlays/portalContexts';

/** True within a card or a sheet, which keeps the margin already. */
export const InCard = createPortalContext(false);

/** What a menu that stays beside the screens takes of the window's width. */
export const BesideMenu = createPortalContext(0);

/** What stays free on each side of a tablet. */
export const marginOf = (width: number, isTablet: boolean) => (isTablet ? width / 5 : 0);

/** The size to draw for; in a browser it follows the window. */
export function useScreen() {
  const { width, height } = useWindowDimensions();
  const isInCard = use(InCard);
  const menu = use(BesideMenu);
  const isTablet = Math.min(width, height) >= TABLET_FROM;
  return {
    width,
    height,
    isTablet,
    /** What dialogs and forms keep free on each side. */
    sideMargin: isInCard ? 0 : marginOf(width - menu, isTablet),
  };
}
