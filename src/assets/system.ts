import type { Picture } from './types';

export const IMG_PLACEHOLDER = require('./images/system/placeholder.svg') as Picture;
export const IMG_NO_INTERNET = require('./images/system/no-internet.svg') as Picture;
