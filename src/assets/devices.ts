import type { Picture } from './types';

export const IMG_DEVICE = require('./images/devices/pos.svg') as Picture;
export const IMG_DEVICE_EX = require('./images/devices/pos-serial.svg') as Picture;
export const IMG_SERIAL = require('./images/devices/serial.svg') as Picture;
export const IMG_APP_POS = require('./images/devices/app-pos.svg') as Picture;
export const IMG_APP_ATTENDANCE = require('./images/devices/app-attendance.svg') as Picture;
export const IMG_MENU_BOOK_LANDSCAPE = require('./images/samples/menu-landscape.svg') as Picture;
export const IMG_MENU_BOOK_PORTRAIT = require('./images/samples/menu-portrait.svg') as Picture;
export const IMG_MENU_BOOK_SQUARE = require('./images/samples/menu-square.svg') as Picture;
export const IMG_QRCODE = require('./images/samples/qr-code.svg') as Picture;
