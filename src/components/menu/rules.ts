import { menuFor, type SidebarMenuItem } from '@/services/menu';
import { storeKind } from '@/services/rights';
import type { RootState } from '@/state';
import type { ProfileRecord, StoreInfo } from '@/state/records';
import { sameId } from '@/utils/values';

type Session = RootState['auth'];

const holds = (item: SidebarMenuItem) => Boolean(item.menus?.length);

/** The menu's non-empty groups. An entry whose children are all hidden is hidden too. */
export function groupsFor(auth: Session): SidebarMenuItem[][] {
  const shown = (items: SidebarMenuItem[]): SidebarMenuItem[] =>
    items
      .map((item) => (item.menus ? { ...item, menus: shown(item.menus) } : item))
      .filter((item) => !item.menus || holds(item));
  return menuFor(auth)
    .map((group) =>
      shown(group).filter(({ name }) => name !== 'franchise' || storeKind(auth.store) === 'franchisee'),
    )
    .filter((group) => group.length > 0);
}

/** The names of all ancestors of a route's menu entry. */
export function ancestorsOf(items: SidebarMenuItem[], route: string): string[] {
  return items.flatMap(({ name, menus = [] }) => {
    const inner = ancestorsOf(menus, route);
    return inner.length || menus.some((item) => item.route === route) ? [name, ...inner] : [];
  });
}

const OFFERED = 6;

/** The first six stores, without the selected one. */
export const otherStores = ({ stores, store }: Session) =>
  stores.slice(0, OFFERED).filter(({ store_id }) => !sameId(store_id, store.store_id));

/** How much of a profile is filled in, from 0 to 1. */
export function completionRatio(record: Pick<ProfileRecord, 'completed_data'> | StoreInfo) {
  const data = record.completed_data as ProfileRecord['completed_data'];
  const part = Number(data?.total_data_filled) / Number(data?.total_data);
  return Number.isFinite(part) ? part : 0;
}
