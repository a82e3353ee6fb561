import { STORE_BERANDA_MOBILE_STORE, type SectionKind } from '@/actions/ServiceFacade';
import { useStack } from '@/components/SharedComponents';
import type { Id } from '@/state/records';

/** Adds a section to the home page and goes back. */
export function useAddSection(beranda_id: SectionKind) {
  const navigation = useStack('MOBILE_STORE_NAVIGATOR');
  return async (link_id: Id) => {
    const result = await STORE_BERANDA_MOBILE_STORE({ beranda_id, status: 'A', view_order: 0, link_id });
    if (result.status) navigation.goBack();
    return result;
  };
}
