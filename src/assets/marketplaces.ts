import type { Picture } from './types';

export const ic_bukalapak = require('./images/partners/bukalapak.svg') as Picture;
export const ic_box = require('./images/parcels/parcel.svg') as Picture;
export const kurir_jemput_pesanan = require('./images/parcels/courier-collects.svg') as Picture;
export const got_courier = require('./images/parcels/courier-found.svg') as Picture;
export const completed_order = require('./images/parcels/completed.svg') as Picture;
export const ic_shopee = require('./images/partners/shopee-badge.svg') as Picture;
export const empty_shopee = require('./images/parcels/no-order.svg') as Picture;
