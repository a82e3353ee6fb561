import type { Picture } from './types';

export const flags = {
  id: require('./images/flags/id.svg') as Picture,
  en: require('./images/flags/en.svg') as Picture,
  cn: require('./images/flags/cn.svg') as Picture,
};
