export { launch, launchSignedIn, openRoute, press, routeView, service, typeInto, type Route } from './app';
export { openKeyboard } from './keyboard';
export { takeProblems } from './problems';
export { INSETS, WINDOW } from './screenSize';
export { advance, settle } from './time';
export { nativeViews, type Node } from './tree';

// The first test of a run waits while the whole app is transpiled.
jest.setTimeout(600_000);
