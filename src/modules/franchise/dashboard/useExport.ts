import { maySave } from '@/actions/ServiceFacade';
import { useSingleFlight } from '@/components/SharedComponents';
import { pinStore } from '@/services/pinStore';

/** Asks for the storage permission, then exports; one at a time. */
export const useExport = (save: () => Promise<unknown>) =>
  useSingleFlight(async () => {
    const inStore = pinStore();
    if (await maySave()) await inStore(save);
  });
