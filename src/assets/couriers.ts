import type { AnimationObject } from 'lottie-react-native';

// Animations are code, not addresses: only what shows them should import this file.
export const find_courier = require('./animations/find-courier.json') as AnimationObject;
export const get_courier = require('./animations/courier-found.json') as AnimationObject;
export const get_driver = require('./animations/driver.json') as AnimationObject;
export const LoadingResiAnimation = require('./animations/label.json') as AnimationObject;
