import type { GrabFoodSectionRecord, GrabFoodStoreRecord } from '@/actions/ServiceFacade';

/** What every form about a section gets. */
export type SectionFormProps = {
  store: GrabFoodStoreRecord;
  section: GrabFoodSectionRecord;
  onClose: () => void;
  /** Reads the menu again after a change. */
  reload: () => Promise<void>;
};
