import { use } from 'react';
import type { GrabFoodStoreRecord } from '@/actions/ServiceFacade';
import { createPortalContext, type useRecord } from '@/components/SharedComponents';

type Listing = Pick<ReturnType<typeof useRecord<GrabFoodStoreRecord>>, 'reload' | 'replace'> & {
  store: GrabFoodStoreRecord;
};

export const ListingContext = createPortalContext<Listing | undefined>(undefined);

export const useListing = () => use(ListingContext)!;
