import { system } from './system';

/** The setting that holds this app's page in the device's app store. */
export const ownStorePage = system === 'android' ? 'playStorePage' : 'appStorePage';

/** The POS app is not offered in the App Store. */
export const canInstallPosApp = system !== 'ios';

/** iOS opens each saved document at once, so it takes one at a time. */
export const canSaveSeveralFiles = system !== 'ios';

/** A mouse can't. */
export const canSwipe = system !== 'web';
