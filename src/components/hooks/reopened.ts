import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

type Route = { key: string; name: string };

const listeners = new Set<(saved: Route) => void>();

/**
 * A screen that is left and opened again while its save is running may read what the save is about to replace.
 * Call the returned function after an accepted save, and the reopened screen reads again.
 */
export function useReloadReopened() {
  const route = useContext(NavigationRouteContext);
  return () => {
    if (route) listeners.forEach((listener) => listener(route));
  };
}

/** Runs `reload` when a save of another instance of this screen is accepted. */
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
