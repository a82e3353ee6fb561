import { GET_SPECIFICATIONS_ACTION, type Branching } from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';

/** The store's specifications, for which a product can have values. */
export const useMasters = (options: { onFocus?: boolean; enabled?: boolean }) =>
  useRecord<Branching[]>(() => GET_SPECIFICATIONS_ACTION({ per_page: 1000 }), options);
