import type { GrabFoodSectionRecord, GrabFoodStoreRecord } from '@/actions/ServiceFacade';

export type SectionFormProps = {
  store: GrabFoodStoreRecord;
  section: GrabFoodSectionRecord;
  onClose: () => void;
  reload: () => Promise<void>;
};
