import { NavigationRouteContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';
import { createState } from '@/utils/createState';
import { withCleanup } from '@/utils/withCleanup';

type Upload = { screen?: string };

const uploads = createState<readonly Upload[]>([]);

/** Whether this screen's form waits for a photo. */
export function useIsUploading() {
  const screen = use(NavigationRouteContext)?.key;
  return useSyncExternalStore(uploads.subscribe, () =>
    uploads.get().some((upload) => upload.screen === screen),
  );
}

/** Wraps an upload, so that this screen can't be saved meanwhile, even once the photo's field is gone. */
export function useReportUpload() {
  const screen = use(NavigationRouteContext)?.key;
  return (send: () => unknown) => {
    const upload = { screen };
    uploads.set([...uploads.get(), upload]);
    return withCleanup(send, () => uploads.set(uploads.get().filter((other) => other !== upload)));
  };
}
