import { language } from '@/languages';

export const notFound = (search: string) => {
  const [before, after] = language.not_found_search_product;
  return `${language.modGlobal.dataNotExist}. ${before} "${search}" ${after}`;
};
