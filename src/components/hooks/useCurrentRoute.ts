import { useSyncExternalStore } from 'react';
import { navigationRef, NavigationService } from '@/services/NavigationService';

const subscribe = (listener: () => void) => navigationRef.addListener('state', listener);
const name = () => (NavigationService.isReady() ? (NavigationService.getCurrentRoute()?.name ?? '') : '');

/** The name of the screen in front, for what lies over several of them. */
export const useCurrentRoute = () => useSyncExternalStore(subscribe, name);
