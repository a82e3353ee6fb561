import { config } from '@/services/config';

const onImageHost = (name: string) => `${config.settings.imageHost || config.BASE_URL}/img/${name}.png`;

/** Placeholders for missing pictures. */
export const img_empty_product = onImageHost('no_data_item');
export const img_empty_other = onImageHost('no_data_other');
export const img_zemtak_white = onImageHost('zemtak_white_min');

export const color_green = '#37CC33';
export const color_yellow = '#FCD200';
export const color_blue = '#0078CE';
export const color_blue_light = '#6FCFEE';
export const color_black = '#272727';
export const color_white = '#FFFFFF';
export const color_grey = '#CECECE';
export const color_grey_dark = '#767676';
export const color_grey_light = '#F5F5F5';
export const color_grey_secondary = '#AFB0AF';
export const color_red = '#FF577F';
export const color_green_dark = '#1FAD1F';
