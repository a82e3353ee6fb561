/*
 * Reads the add-on groups in display order, as a plain call or as a hook that keeps them in a
 * record.
 */
import { GET_GRAB_FOOD_ADD_ON_ACTION, type GrabFoodAddOnGroupRecord } from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';
import { readAll } from '@/services/factories';

/** The add-on groups, highest sort number first. */
export const readAddOnGroups = () =>
  readAll(GET_GRAB_FOOD_ADD_ON_ACTION({ sort_column: 'view_sort', sort_type: 'desc' }));

/** Refetches on focus. */
export function useAddOnGroups(onRead?: (groups: GrabFoodAddOnGroupRecord[]) => void) {
  return useRecord<GrabFoodAddOnGroupRecord[]>(
    async () => {
      // The callback runs only for a successful answer, and before the record receives that
      // answer.
      const answer = await readAddOnGroups();
      if (answer.status) onRead?.(answer.data);
      return answer;
    },
    { onFocus: true },
  );
}
