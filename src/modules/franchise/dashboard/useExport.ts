import { maySave } from '@/actions/ServiceFacade';
import { useSingleFlight } from '@/components/SharedComponents';
import { pinStore } from '@/services/storeScope';

/** Runs one export at a time, after the storage permission. */
export const useExport = (save: () => Promise<unknown>) =>
  useSingleFlight(async () => {
    const inStore = pinStore();
    if (await maySave()) await inStore(save);
  });
