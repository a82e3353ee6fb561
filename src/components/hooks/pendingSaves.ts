import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { navigationRef } from '@/services/NavigationService';
import { requestStore } from '@/services/storeScope';
import { useSelectedStore } from '@/state/hooks';
import { useIsScreenFocused } from './useIsScreenFocused';

type Sender = { isLeft: boolean };

type PendingSave = {
  sender: Sender;
  store?: string;
  /** The route names of the saving screen and of those that led to it. */
  screens: string[];
};

type NavigatorState = {
  type?: string;
  index?: number;
  routes: readonly { name: string; state?: NavigatorState }[];
};

/** Lets the reload that the form itself asks for start first, so that no screen reads twice. */
const AFTER_OWN_RELOAD = 50;

// Kept outside React: a save outlives its form.
const pending = new Set<PendingSave>();
const changeListeners = new Set<() => void>();
const storedListeners = new Set<(save: PendingSave) => void>();

const notify = () => changeListeners.forEach((listener) => listener());

function subscribe(listener: () => void) {
  changeListeners.add(listener);
  return () => void changeListeners.delete(listener);
}

function setLeft(sender: Sender, isLeft: boolean) {
  sender.isLeft = isLeft;
  if (pending.size > 0) notify();
}

/** Every screen of the stacks and tabs, but only the selected one of the drawer. */
function openScreens(state?: NavigatorState): string[] {
  const routes = state?.routes.filter((_, index) => state.type !== 'drawer' || index === state.index) ?? [];
  return routes.flatMap((route) => [route.name, ...openScreens(route.state)]);
}

function mayBeStored(result: unknown) {
  const { status, isUncertain } = (result ?? {}) as { status?: boolean; isUncertain?: boolean };
  return status !== false || Boolean(isUncertain);
}

function finish(save: PendingSave) {
  pending.delete(save);
  notify();
}

function finishLeft(save: PendingSave) {
  storedListeners.forEach((listener) => listener(save));
  finish(save);
}

async function track<Result>(save: PendingSave, send: () => Result) {
  pending.add(save);
  notify();
  let needsReload = false;
  try {
    const result = await send();
    needsReload = save.sender.isLeft && mayBeStored(result);
    return result;
  } finally {
    if (needsReload) setTimeout(() => finishLeft(save), AFTER_OWN_RELOAD);
    else finish(save);
  }
}

/**
 * For whatever saves. Call the returned function at the press, and send inside the function that it returns.
 * If the user leaves before the response, the screens that may show the old values wait for it: see `useBackgroundSave`.
 *
 * Closing a `form` counts as leaving. A `field` is left only with its screen, since list rows unmount as they scroll.
 */
export function useTrackSave(kind: 'form' | 'field') {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isFocused = useIsScreenFocused();
  const [sender] = useState<Sender>({ isLeft: false });
  useEffect(() => {
    if (!isFocused) return undefined;
    setLeft(sender, false);
    return () => setLeft(sender, kind === 'form' || !navigation?.isFocused());
  }, [sender, isFocused, kind, navigation]);

  return () => {
    const store = requestStore();
    const screens = openScreens(navigationRef.isReady() ? navigationRef.getRootState() : undefined);
    if (route) screens.push(route.name);
    return <Result>(send: () => Result) => track({ sender, store, screens }, send);
  };
}

/** For whatever reads: true while a save that was left may still change this screen's data; then `onStored` runs. */
export function useBackgroundSave(onStored?: () => unknown) {
  const screen = useContext(NavigationRouteContext)?.name;
  const store = useSelectedStore().url_id;
  const concerns = (save: PendingSave) =>
    save.sender.isLeft && save.store === store && save.screens.some((name) => name === screen);

  const onAnyStored = useEffectEvent((save: PendingSave) => {
    if (concerns(save)) onStored?.();
  });
  useEffect(() => {
    const listener = (save: PendingSave) => onAnyStored(save);
    storedListeners.add(listener);
    return () => void storedListeners.delete(listener);
  }, []);

  return useSyncExternalStore(subscribe, () => [...pending].some(concerns));
}
