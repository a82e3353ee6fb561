import { allRoutes } from '@/navigation/allRoutes';
import { NavigationService } from '@/services/NavigationService';
import { dispatch, store } from '@/state';

/** Exposes navigation and the store to the browser console and the e2e tests. */
export const openForTests = () =>
  Object.assign(globalThis, { zemtak: { NavigationService, allRoutes, store, dispatch } });
