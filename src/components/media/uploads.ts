import { NavigationRouteContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';
import { withCleanup } from '@/utils/withCleanup';

type Upload = { screen?: string };

let uploads: readonly Upload[] = [];
const listeners = new Set<() => void>();

function set(next: readonly Upload[]) {
  uploads = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether this screen's form waits for a photo. */
export function useIsUploading() {
  const screen = use(NavigationRouteContext)?.key;
  return useSyncExternalStore(subscribe, () => uploads.some((upload) => upload.screen === screen));
}

/** Wraps an upload, so that this screen can't be saved meanwhile, even once the photo's field is gone. */
export function useReportUpload() {
  const screen = use(NavigationRouteContext)?.key;
  return (send: () => unknown) => {
    const upload = { screen };
    set([...uploads, upload]);
    return withCleanup(send, () => set(uploads.filter((other) => other !== upload)));
  };
}
