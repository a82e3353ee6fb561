import type { Picture } from './types';

export const IMG_PARTNER_POPUP = require('./images/banners/partner.svg') as Picture;
export const IMG_INTERSECTION_CIRCLE_FLAT = require('./images/banners/circles.svg') as Picture;
export const IMG_BANNER_DEPOSIT = require('./images/banners/deposit.svg') as Picture;
export const IMG_HARGA_OJEK = require('./images/banners/delivery-price.svg') as Picture;
export const IMG_BANNER_DINEIN = require('./images/banners/dine-in.svg') as Picture;
export const IMG_BANNER_ACCOUNTING = require('./images/banners/accounting.svg') as Picture;
export const BANNER_STARTED = require('./images/banners/franchise-start.svg') as Picture;
export const IMG_ONBOARDING_ATTENDANCE = require('./images/banners/attendance.svg') as Picture;
export const IMG_VIDEO_STACK = require('./images/banners/video-stack.svg') as Picture;
export const IMG_TETEH = require('./images/banners/guide.svg') as Picture;
export const IMG_WALLET = require('./images/banners/wallet.svg') as Picture;
export const IMG_LOYALTY = require('./images/banners/loyalty.svg') as Picture;
export const IMG_PPOB_ACTIVATION = require('./images/banners/bill-activation.svg') as Picture;
