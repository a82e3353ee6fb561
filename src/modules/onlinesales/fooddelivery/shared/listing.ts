import { use } from 'react';
import type { GrabFoodStoreRecord } from '@/actions/ServiceFacade';
import { createPortalContext } from '@/components/SharedComponents';

type Listing = {
  store: GrabFoodStoreRecord;
  /** Shows the record that a write responded with; reloads if there was none. */
  replace: (store?: GrabFoodStoreRecord) => void;
  reload: () => Promise<void>;
};

export const ListingContext = createPortalContext<Listing | undefined>(undefined);

export const useListing = () => use(ListingContext)!;
