import { GET_THIRD_PARTY_ACTION, type ThirdPartyGroup } from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';

const query = { sort_column: 'view_sort', sort_type: 'asc' };

/** What the store has applied for. After an application it is unknown until read again, or one could apply twice. */
export function useApplications() {
  const record = useRecord<ThirdPartyGroup[]>(() => GET_THIRD_PARTY_ACTION(query), { onFocus: true });
  const unknown = record.hasReloadFailed ? ('failed' as const) : ('loading' as const);
  return record.isStale ? { ...record, phase: unknown } : record;
}
