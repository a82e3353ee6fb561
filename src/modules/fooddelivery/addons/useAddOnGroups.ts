import { GET_GRAB_FOOD_ADD_ON_ACTION, type GrabFoodAddOnGroupRecord } from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';

/** The add-on groups at the partner, the highest first; read anew each time the screen comes to the front. */
export function useAddOnGroups(onRead?: (groups: GrabFoodAddOnGroupRecord[]) => void) {
  return useRecord<GrabFoodAddOnGroupRecord[]>(
    async () => {
      const answer = await GET_GRAB_FOOD_ADD_ON_ACTION({ sort_column: 'view_sort', sort_type: 'desc' });
      if (answer.status) onRead?.(answer.data);
      return answer;
    },
    { onFocus: true },
  );
}
