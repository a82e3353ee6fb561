import { useSyncExternalStore } from 'react';
import { navigationRef, NavigationService } from '@/services/NavigationService';

const subscribe = (listener: () => void) => navigationRef.addListener('state', listener);
const name = () => (NavigationService.isReady() ? (NavigationService.getCurrentRoute()?.name ?? '') : '');

/** The focused route's name, for components rendered outside the screens. */
export const useCurrentRoute = () => useSyncExternalStore(subscribe, name);
