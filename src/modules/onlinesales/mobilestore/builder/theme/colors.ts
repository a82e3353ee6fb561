import type { MobileStoreTheme, ThemeColorSet } from '@/actions/ServiceFacade';
import { color_black, color_blue, color_grey_dark, color_white } from '../kit/looks';

const LIGHT_FROM = 155;

/** The text colour that is readable on this background. */
export function checkColorLight(color = '') {
  const digits = color.replace('#', '');
  const [red = 0, green = 0, blue = 0] = [0, 2, 4].map((at) => parseInt(digits.slice(at, at + 2), 16) || 0);
  const brightness = (299 * red + 587 * green + 114 * blue) / 1000;
  return brightness > LIGHT_FROM ? color_black : color_white;
}

/** The editable colours; a button's text colour is derived from its background. */
export type ColorType = 'primary_btn' | 'primary_text' | 'secondary_text';

export const withColor = (set: ThemeColorSet, type: ColorType, color: string): ThemeColorSet =>
  type === 'primary_btn'
    ? { ...set, theme: color, primary_btn: color, primary_btn_text: checkColorLight(color) }
    : { ...set, [type]: color };

/** The stored colours and radius, with defaults for what is missing or null. */
export const styleOf = (css: MobileStoreTheme['css']): ThemeColorSet & { radius: number } => ({
  ...css,
  theme: css?.theme ?? color_blue,
  primary_btn: css?.primary_btn ?? color_blue,
  primary_btn_text: css?.primary_btn_text ?? color_white,
  primary_text: css?.primary_text ?? color_black,
  secondary_text: css?.secondary_text ?? color_grey_dark,
  radius: css?.radius ?? 8,
});
