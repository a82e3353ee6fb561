import { use } from 'react';
import type { GrabFoodStoreRecord } from '@/actions/ServiceFacade';
import { createPortalContext } from '@/components/SharedComponents';

type Listing = {
  store: GrabFoodStoreRecord;
  reload: () => Promise<void>;
  /** Shows what a save returns. */
  replace: (store?: GrabFoodStoreRecord) => void;
};

export const ListingContext = createPortalContext<Listing | undefined>(undefined);

export const useListing = () => use(ListingContext)!;
