import { GET_GROUP_LOOKBOOKS_ACTION, type LookBookGroupRecord } from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';

const ALL = { per_page: 999 };

export const useGroups = () => useRecord<LookBookGroupRecord[]>(() => GET_GROUP_LOOKBOOKS_ACTION(ALL));
