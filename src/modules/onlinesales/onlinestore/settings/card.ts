import { UPDATE_SITE_ACTION, type SiteChange, type SiteRecord } from '@/actions/ServiceFacade';
import { useSavedSettings } from '@/components/SharedComponents';

/** The props of every card of the site settings. */
export type Card = {
  site: SiteRecord;
  /** Marks the page as stale until the reload succeeds. */
  reload: () => Promise<void>;
  /** For controls that already show what they saved; the page stays usable. */
  refresh: () => Promise<void>;
};

/** The debounce of self-saving controls, in ms. */
export const SAVES_AFTER = 350;

/** Auto-saving settings; `write` maps a change to the request body. */
export const useSiteSettings = (
  { site, refresh }: Card,
  write: (change: SiteRecord) => SiteChange = (change) => change,
) =>
  useSavedSettings<SiteRecord>(
    site,
    async (_all, change) => {
      const result = await UPDATE_SITE_ACTION(write(change));
      void refresh();
      return result;
    },
    { delay: SAVES_AFTER },
  );
