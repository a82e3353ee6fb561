import { allRoutes } from '@/navigation/allRoutes';
import { NavigationService } from '@/services/NavigationService';
import { dispatch, store } from '@/state';

/** Lets whoever develops or tests go to any screen from the browser's console. */
export const openForTests = () =>
  Object.assign(globalThis, { zemtak: { NavigationService, allRoutes, store, dispatch } });
