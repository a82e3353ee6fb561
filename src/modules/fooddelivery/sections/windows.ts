import type { GrabFoodSectionRecord, GrabFoodStoreRecord } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';

/** The open hours that a section uses, each once. */
export const windowsOf = ({ days_available }: GrabFoodSectionRecord): Id[] => [
  ...new Set((days_available ?? []).flatMap(({ times }) => (times ?? []).map(({ id }) => id))),
];

/** Those that the sections have among themselves; a section may keep its own. */
export const takenWindows = ({ group_menu }: GrabFoodStoreRecord, own?: Id) =>
  (group_menu ?? []).filter(({ id }) => !sameId(id, own)).flatMap(windowsOf);

const without = (list: readonly Id[], others: readonly Id[]) =>
  list.filter((id) => !others.some((one) => sameId(one, id)));

/** What a new choice of hours adds to a section and takes from it. */
export const windowChanges = (before: readonly Id[], chosen: readonly Id[]) => ({
  added: without(chosen, before),
  removed: without(before, chosen),
});
