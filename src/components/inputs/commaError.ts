import { language } from '@/languages';

/** For names that the service stores joined by commas, so that a comma inside one would split it in two. */
export const commaError = (text?: string | null) =>
  text?.includes(',') ? language.modProduct.noComma : undefined;
