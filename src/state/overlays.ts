import { useSyncExternalStore } from 'react';
import type { CampaignRecord } from './records';

/**
 * Something that lies over the whole app and is opened from anywhere: its state lives outside React,
 * so that actions show it without knowing a component.
 */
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

/** The busy overlay: one flag, so the first to hide it ends it for all. */
export const loading = {
  ...loadingOverlay,
  /** With a number it ends by itself after that many milliseconds. */
  show: (how?: boolean | number) =>
    typeof how === 'number' ? loadingOverlay.show(true, how) : loadingOverlay.show(how !== false),
};

export type Toast = { type: 'success' | 'error'; props: { desc: string } };

const toastOverlay = createOverlay<Toast | null>(null);

const say =
  (type: Toast['type']) =>
  (desc: string, visibilityTime = 5000) =>
    toastOverlay.show({ type, props: { desc } }, visibilityTime);

/** Short news of how something went. */
export const toast = { ...toastOverlay, success: say('success'), error: say('error') };

/** What the information dialog can tell: a newer version, what is new in this one, or campaigns. */
export type Info =
  { type: 'NV' | 'NVI'; data: { store_version: string } } | { type: 'CM'; data: CampaignRecord[] };

const infoOverlay = createOverlay<Info | null>(null);

/** The information dialog. While it is open, further news are dropped. */
export const info = {
  ...infoOverlay,
  show: (next: Info) => {
    if (!infoOverlay.get()) infoOverlay.show(next);
  },
  /** Goes on to the next campaign; without one there is nothing more to tell. */
  next: () => {
    const content = infoOverlay.get();
    const data = content?.type === 'CM' ? content.data.slice(1) : [];
    infoOverlay.show(data.length ? { type: 'CM', data } : null);
  },
};
