import type { GrabFoodSectionRecord, GrabFoodStoreRecord } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';

/** The distinct ids of the opening hour slots that a section uses. */
export const windowsOf = ({ days_available }: GrabFoodSectionRecord): Id[] => [
  ...new Set((days_available ?? []).flatMap(({ times }) => (times ?? []).map(({ id }) => id))),
];

/** The slots used by all sections except `own`. */
export const takenWindows = ({ group_menu }: GrabFoodStoreRecord, own?: Id) =>
  (group_menu ?? []).filter(({ id }) => !sameId(id, own)).flatMap(windowsOf);

const without = (list: readonly Id[], others: readonly Id[]) =>
  list.filter((id) => !others.some((one) => sameId(one, id)));

export const windowChanges = (before: readonly Id[], chosen: readonly Id[]) => ({
  added: without(chosen, before),
  removed: without(before, chosen),
});
