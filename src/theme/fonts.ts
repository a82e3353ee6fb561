export const REGULAR = 'Nunito-Regular';
export const BOLD = 'Nunito-Bold';
export const ITALIC = 'Nunito-Italic';
export const ITALIC_BOLD = 'Nunito-BoldItalic';
export const SEMI_BOLD = 'Nunito-SemiBold';
export const HEADLINE = 'MontserratAlternates-Bold';
