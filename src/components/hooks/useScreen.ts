import { useWindowDimensions } from 'react-native';
import { TABLET_FROM } from '@/constants/screen';

/** The size to draw for; in a browser it follows the window. */
export function useScreen() {
  const { width, height } = useWindowDimensions();
  const isTablet = Math.min(width, height) >= TABLET_FROM;
  return {
    width,
    height,
    isTablet,
    /** What dialogs and forms keep free on each side. */ sideMargin: isTablet ? width / 5 : 0,
  };
}
