import { useSyncExternalStore } from 'react';
import type { CampaignRecord } from './records';

/** State of a global overlay. It lives outside React, so that actions can show it without a component. */
export function createOverlay<Content>(nothing: Content) {
  let content = nothing;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const listeners = new Set<() => void>();

  function set(next: Content, forMilliseconds?: number) {
    clearTimeout(timer);
    timer = forMilliseconds === undefined ? undefined : setTimeout(() => set(nothing), forMilliseconds);
    content = next;
    listeners.forEach((listener) => listener());
  }

  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }

  return {
    show: set,
    hide: () => set(nothing),
    get: () => content,
    useContent: () =>
      useSyncExternalStore(
        subscribe,
        () => content,
        () => content,
      ),
  };
}

const loadingOverlay = createOverlay(false);

/** The loading overlay gives way after that time, in milliseconds: a request that hangs doesn't hold up the user. */
export const OVERLAY_TIME = 15_000;

/** The loading overlay. One flag, not a counter: the first `hide` ends it for all callers. */
export const loading = {
  ...loadingOverlay,
  /** Given a number, hides itself after that many milliseconds. */
  show: (how: boolean | number = true) =>
    loadingOverlay.show(how !== false, typeof how === 'number' ? how : OVERLAY_TIME),
};

export type Toast = { type: 'success' | 'error'; props: { desc: string } };

const toastOverlay = createOverlay<Toast | null>(null);

const say =
  (type: Toast['type']) =>
  (desc: string, visibilityTime = 5000) =>
    toastOverlay.show({ type, props: { desc } }, visibilityTime);

export const toast = { ...toastOverlay, success: say('success'), error: say('error') };

/** Content of the info dialog: an available update, this version's release notes, or campaigns. */
export type Info =
  { type: 'NV' | 'NVI'; data: { store_version: string } } | { type: 'CM'; data: CampaignRecord[] };

const infoOverlay = createOverlay<Info | null>(null);

/** While the info dialog is open, further `show` calls are ignored. */
export const info = {
  ...infoOverlay,
  show: (next: Info) => {
    if (!infoOverlay.get()) infoOverlay.show(next);
  },
  /** Shows the next campaign, or closes the dialog if there is none. */
  next: () => {
    const content = infoOverlay.get();
    const data = content?.type === 'CM' ? content.data.slice(1) : [];
    infoOverlay.show(data.length ? { type: 'CM', data } : null);
  },
};
