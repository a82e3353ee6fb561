import { useSyncExternalStore } from 'react';
import { navigationRef, NavigationService } from '@/services/NavigationService';

const subscribe = (listener: () => void) => navigationRef.addListener('state', listener);

/** The focused route's name or key, for components rendered outside the screens. */
export const useCurrentRoute = (part: 'name' | 'key' = 'name') =>
  useSyncExternalStore(subscribe, () =>
    NavigationService.isReady() ? (NavigationService.getCurrentRoute()?.[part] ?? '') : '',
  );
