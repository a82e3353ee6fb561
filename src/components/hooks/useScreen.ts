import { use } from 'react';
import { useWindowDimensions } from 'react-native';
import { TABLET_FROM } from '@/constants/screen';
import { createPortalContext } from '../overlays/portalContexts';

/** True inside a dialog card or sheet, which already applies the side margin. */
export const InCard = createPortalContext(false);

/** The width taken by a permanently visible side menu. */
export const SideMenuWidth = createPortalContext(0);

/** The side margin on a tablet. */
export const marginOf = (width: number, isTablet: boolean) => (isTablet ? width / 5 : 0);

/** The window size, whether it is a tablet, and the side margin for content. */
export function useScreen() {
  const { width, height } = useWindowDimensions();
  const isInCard = use(InCard);
  const menu = use(SideMenuWidth);
  const isTablet = Math.min(width, height) >= TABLET_FROM;
  return {
    width,
    height,
    isTablet,
    sideMargin: isInCard ? 0 : marginOf(width - menu, isTablet),
  };
}
