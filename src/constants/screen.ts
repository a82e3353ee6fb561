import { Dimensions } from 'react-native';

const screen = Dimensions.get('screen');

/** The shorter side from which a screen counts as a tablet's. */
export const TABLET_FROM = 600;

export const WIDTH = screen.width;
export const HEIGHT = screen.height;
export const IS_TABLET = Math.min(WIDTH, HEIGHT) >= TABLET_FROM;
/** The side margin that dialogs and forms keep on tablets. */
export const MARGIN_TAB = WIDTH / 5;
