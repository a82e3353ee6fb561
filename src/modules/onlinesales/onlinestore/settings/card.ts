import { UPDATE_SITE_ACTION, type SiteChange, type SiteRecord } from '@/actions/ServiceFacade';
import { useSavedSettings } from '@/components/SharedComponents';

/** The props of every card of the site settings. */
export type Card = {
  site: SiteRecord;
  /** The cards stay usable meanwhile: each request carries the changed settings only. */
  reload: () => Promise<void>;
};

/** The debounce of self-saving controls, in ms. */
export const SAVES_AFTER = 350;

/** Auto-saving settings; `write` maps a change to the request body. */
export const useSiteSettings = (
  { site, reload }: Card,
  write: (change: SiteRecord) => SiteChange = (change) => change,
) =>
  useSavedSettings<SiteRecord>(
    site,
    async (_all, change) => {
      const result = await UPDATE_SITE_ACTION(write(change));
      void reload();
      return result;
    },
    { delay: SAVES_AFTER },
  );
