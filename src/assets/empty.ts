import type { Picture } from './types';

export const IcNotAvailableMenu = require('./images/empty/not-available.svg') as Picture;
export const IMG_NO_PRODUCT = require('./images/empty/no-product.svg') as Picture;
export const icNoData = require('./images/empty/no-data.svg') as Picture;
export const IcNoDataMarketing = require('./images/empty/no-data-marketing.svg') as Picture;
