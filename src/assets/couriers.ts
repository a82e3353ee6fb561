import type { AnimationObject } from 'lottie-react-native';

// Animations are inlined in the JS bundle, so import this file only where they are shown.
export const find_courier = require('./animations/find-courier.json') as AnimationObject;
export const get_courier = require('./animations/courier-found.json') as AnimationObject;
export const get_driver = require('./animations/driver.json') as AnimationObject;
export const LoadingResiAnimation = require('./animations/label.json') as AnimationObject;
