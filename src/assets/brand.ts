import type { Picture } from './types';

export const logo_backoffice = require('./images/brand/logo.svg') as Picture;
export const IcZemtak = require('./images/brand/logo.svg') as Picture;
export const IcZemtakIndicator = require('./images/brand/logo-badge.svg') as Picture;
export const IMG_LOADER_ZEMTAK = require('./images/brand/loader.svg') as Picture;
export const LOGO_WHITE = require('./images/brand/logo-white.svg') as Picture;
export const WORDMARK_WHITE = require('./images/brand/wordmark-white.svg') as Picture;
