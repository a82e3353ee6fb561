import { GET_SPECIFICATIONS_ACTION, type Branching } from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';

export const useMasters = (options: { onFocus?: boolean; enabled?: boolean }) =>
  useRecord<Branching[]>(() => GET_SPECIFICATIONS_ACTION({ per_page: 1000 }), options);
