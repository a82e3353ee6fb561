import { language } from '@/languages';

/** Options and type names are stored joined by commas, so a comma inside one would split it in two. */
export const commaError = (text = '') => (text.includes(',') ? language.modProduct.noComma : undefined);
