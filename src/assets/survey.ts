import type { Picture } from './types';

export const EDisappoint = require('./images/survey/disappointed.svg') as Picture;
export const ESmile = require('./images/survey/fine.svg') as Picture;
export const ESatisfied = require('./images/survey/satisfied.svg') as Picture;
export const IcThumb = require('./images/survey/thumb.svg') as Picture;
export const icLamp = require('./images/survey/lamp.svg') as Picture;
export const IcAppologize = require('./images/survey/sorry.svg') as Picture;
export const IcStarCSAT = require('./images/survey/star.svg') as Picture;
export const IcBlueSmileCSAT = require('./images/survey/thanks.svg') as Picture;
export const IMG_LAMP = require('./images/survey/lamp-small.svg') as Picture;
