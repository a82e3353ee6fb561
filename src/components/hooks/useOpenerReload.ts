import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';

/** The `reload` that the opening list or page has passed in this screen's params. */
export function useOpenerReload() {
  const { reload } = (use(NavigationRouteContext)?.params ?? {}) as { reload?: unknown };
  return typeof reload === 'function' ? (reload as () => void) : undefined;
}
