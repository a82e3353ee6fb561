import type { TextStyle } from 'react-native';
import * as c from './colors';
import * as fonts from './fonts';

function styles<Name extends string>(fontFamily: string, fontSize: number, colors: Record<Name, string>) {
  const made = {} as Record<Name, TextStyle>;
  for (const name in colors) made[name] = { fontFamily, fontSize, color: colors[name] };
  return made;
}

export const TextStyles = {
  ...styles(fonts.REGULAR, 9, {
    regularMinusculeGrayDark: c.GRAY_DARK,
  }),
  ...styles(fonts.REGULAR, 10, {
    regularTiny: c.BLACK,
    regularTinyOrange: c.ORANGE,
    regularTinyWhite: c.WHITE,
    regularTinyGray: c.GRAY_TEXT,
    regularTinyGreen: c.GREEN,
    regularTinyRed: c.RED,
    regularTinyGrayDark: c.GRAY_DARK,
  }),
  ...styles(fonts.REGULAR, 12, {
    regularSmall: c.BLACK,
    regularSmallOrange: c.ORANGE,
    regularSmallWhite: c.WHITE,
    regularSmallGrey: c.GRAY_TEXT,
    regularSmallGreen: c.GREEN,
    regularSmallRed: c.RED,
    regularSmallGreyDark: c.GRAY_DARK,
    regularSmallBlue: c.PRIMARY_COLOR,
  }),
  ...styles(fonts.REGULAR, 14, {
    regular: c.BLACK,
    regularGreen: c.GREEN,
    regularWhite: c.WHITE,
    regularGrey: c.GRAY_TEXT,
    regularBlue: c.PRIMARY_COLOR,
    regularRed: c.RED,
    regular14GreyDark: c.GRAY_DARK,
    regularOrange: c.ORANGE,
  }),
  ...styles(fonts.REGULAR, 16, {
    regularGreyDark: c.GRAY_DARK,
    regular1: c.BLACK,
    regular1White: c.WHITE,
    regular1Red: c.RED,
  }),
  ...styles(fonts.REGULAR, 18, {
    regular2: c.BLACK,
    regular2White: c.WHITE,
  }),
  ...styles(fonts.REGULAR, 20, {
    regular3: c.BLACK,
  }),
  ...styles(fonts.REGULAR, 22, {
    regular4: c.BLACK,
  }),
  ...styles(fonts.REGULAR, 24, {
    regular5: c.BLACK,
    regular5White: c.WHITE,
  }),
  ...styles(fonts.SEMI_BOLD, 12, {
    smallSemiBold: c.BLACK,
    smallSemiBoldBlue: c.PRIMARY_COLOR,
    smallSemiBoldGreen: c.GREEN1,
    smallSemiBoldGreyDark: c.GRAY_DARK,
    smallSemiBoldOrange: c.ORANGE,
    smallSemiBoldRed: c.RED,
    smallSemiBoldWhite: c.WHITE,
    smallSemiBoldBlueDark: c.BLUE_DARK,
  }),
  ...styles(fonts.SEMI_BOLD, 14, {
    semiBold: c.BLACK,
    semiBoldRed: c.RED,
    semiBoldGreen: c.GREEN1,
    semiBoldBlue: c.BLUE_DARK,
    semiBoldPinkBL: c.PINK_BL,
    semiBoldBlueDark: c.PRIMARY_COLOR,
    semiBoldWhite: c.WHITE,
    semiBoldGrey: c.GRAY_TEXT,
    semiBoldGreyDark: c.GRAY_DARK,
  }),
  ...styles(fonts.SEMI_BOLD, 16, {
    semiBold1: c.BLACK,
    semiBold1White: c.WHITE,
    semiBold1Blue: c.PRIMARY_COLOR,
    semiBold16GrayDark: c.GRAY_DARK,
    semiBold1Gray10: c.GRAY10,
    semiBold1Red: c.RED,
  }),
  ...styles(fonts.SEMI_BOLD, 18, {
    semiBold2: c.BLACK,
    semiBold2White: c.WHITE,
    semiBold2Blue: c.PRIMARY_COLOR,
    semiBold2GrayDark: c.GRAY_DARK,
  }),
  ...styles(fonts.SEMI_BOLD, 20, {
    semiBold3: c.BLACK,
    semiBold3Blue: c.PRIMARY_COLOR,
  }),
  ...styles(fonts.SEMI_BOLD, 22, {
    semiBold4: c.BLACK,
  }),
  ...styles(fonts.SEMI_BOLD, 24, {
    semiBold5: c.BLACK,
    semiBold5White: c.WHITE,
    semiBold5Blue: c.PRIMARY_COLOR,
  }),
  ...styles(fonts.SEMI_BOLD, 32, {
    semiBold32Red: c.RED,
  }),
  ...styles(fonts.BOLD, 10, {
    boldTiny: c.BLACK,
  }),
  ...styles(fonts.BOLD, 12, {
    smallBoldBlueDark: c.PRIMARY_COLOR,
    smallBold: c.BLACK,
    smallBoldWhite: c.WHITE,
    smallBoldGreen: c.GREEN1,
    smallBoldPink: c.PINK_BL,
  }),
  ...styles(fonts.BOLD, 14, {
    bold: c.BLACK,
    boldWhite: c.WHITE,
    boldBlue: c.PRIMARY_COLOR,
    boldRed: c.RED,
    boldGreen: c.GREEN,
    boldOrange3: c.ORANGE3,
  }),
  ...styles(fonts.BOLD, 16, {
    bold1: c.BLACK,
    bold1Green: c.GREEN,
    bold1White: c.WHITE,
    bold1Blue: c.PRIMARY_COLOR,
  }),
  ...styles(fonts.BOLD, 18, {
    bold2: c.BLACK,
    bold2Blue: c.PRIMARY_COLOR,
    bold2White: c.WHITE,
    bold2BlueDark: c.BLUE_DARK,
    bold2FullBlack: c.FULLBLACK,
  }),
  ...styles(fonts.BOLD, 20, {
    bold3: c.BLACK,
    bold3Blue: c.PRIMARY_COLOR,
    bold3White: c.WHITE,
  }),
  ...styles(fonts.BOLD, 22, {
    bold4: c.BLACK,
  }),
  ...styles(fonts.BOLD, 24, {
    bold5: c.BLACK,
    bold5Blue: c.PRIMARY_COLOR,
    bold5White: c.WHITE,
  }),
  ...styles(fonts.BOLD, 26, {
    bold6: c.BLACK,
  }),
  ...styles(fonts.BOLD, 28, {
    bold7: c.BLACK,
  }),
  ...styles(fonts.BOLD, 32, {
    bold32White: c.WHITE,
  }),
};
