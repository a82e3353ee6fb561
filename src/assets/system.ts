import type { Picture } from './types';

export const IMG_PLACEHOLDER = require('./images/system/placeholder.svg') as Picture;
export const IMG_NO_INTERNET = require('./images/system/no-internet.svg') as Picture;
export const IMG_UPDATE = require('./images/system/update.svg') as Picture;
export const IMG_VERSION_INFO = require('./images/system/version-info.svg') as Picture;
export const IMG_IMAGE_TEMP = require('./images/samples/image.svg') as Picture;
export const IMG_PDF_TEMP = require('./images/samples/pdf.svg') as Picture;
export const IMG_LINK_TEMP = require('./images/samples/link.svg') as Picture;
