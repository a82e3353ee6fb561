import { Dimensions } from 'react-native';

const screen = Dimensions.get('screen');

/** A screen whose shorter side is at least this long counts as a tablet. */
export const TABLET_FROM = 600;

export const WIDTH = screen.width;
export const HEIGHT = screen.height;
export const IS_TABLET = Math.min(WIDTH, HEIGHT) >= TABLET_FROM;
/** The side margin that dialogs and forms keep on tablets. */
export const MARGIN_TAB = WIDTH / 5;
