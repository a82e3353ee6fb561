import type { AnimationObject } from 'lottie-react-native';

// Animations are inlined in the JS bundle, so import this file only where they are shown.
export const LOTTIE_SMILE = require('./animations/smile.json') as AnimationObject;
export const LOTTIE_SMILE_CSAT = require('./animations/smile.json') as AnimationObject;
export const LOTTIE_HAPPY_CSAT = require('./animations/happy.json') as AnimationObject;
export const LOTTIE_AMAZE_CSAT = require('./animations/amazed.json') as AnimationObject;
export const LOTTIE_ANGEL = require('./animations/angel.json') as AnimationObject;
export const LOTTIE_WINK = require('./animations/wink.json') as AnimationObject;
export const LOTTIE_MEH = require('./animations/meh.json') as AnimationObject;
export const LOTTIE_MEH_CSAT = require('./animations/meh.json') as AnimationObject;
export const LOTTIE_PENSIVE = require('./animations/pensive.json') as AnimationObject;
export const LOTTIE_CRY_CSAT = require('./animations/cry.json') as AnimationObject;
