import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

type Route = { key: string; name: string };

const listeners = new Set<(saved: Route) => void>();

/**
 * A screen that is closed and reopened while its save is in flight may load the old data. Call the returned
 * function after a successful save to make the reopened screen refetch.
 */
export function useReloadReopened() {
  const route = useContext(NavigationRouteContext);
  return () => {
    if (route) listeners.forEach((listener) => listener(route));
  };
}

/** Runs `reload` when another instance of this screen saves successfully. */
export function useOnEarlierSave(reload: () => unknown) {
  const route = useContext(NavigationRouteContext);
  const onSaved = useEffectEvent((saved: Route) => {
    if (saved.name === route?.name && saved.key !== route.key) reload();
  });
  useEffect(() => {
    const listener = (saved: Route) => onSaved(saved);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);
}
