import type { AnimationObject } from 'lottie-react-native';

export const LOTTIE_LOADER_ZEMTAK = require('./animations/loader.json') as AnimationObject;
