import { store, type RootState } from '@/state';
import { copyArray, isOn } from '@/utils/values';
import { SIDEBAR_MENU, SIDEBAR_MENU_FRANCHISOR } from './definitions';
import type { SidebarMenuItem } from './item';
import { screenAccess } from './screenRights';

export { SIDEBAR_MENU, SIDEBAR_MENU_FRANCHISOR } from './definitions';
export type { SidebarMenuItem } from './item';
export { screenAccess } from './screenRights';

/** Shortcuts in the dashboard's header. */
export const FEATURES = {
  smartfinder: { name: 'smartfinder', active: true },
  news: { name: 'news', active: true },
  inbox: { name: 'inbox', active: false },
  notification: { name: 'notification', active: true },
};

type Session = Pick<RootState['auth'], 'user' | 'store'>;

const LEADERS = ['OW', 'SP', 'AS'];

function filterItem(session: Session, given: SidebarMenuItem): SidebarMenuItem | undefined {
  const { store: shop } = session;
  const role = shop.role_id;
  const filterMenus = (menus: SidebarMenuItem[]) => menus.flatMap((menu) => filterItem(session, menu) ?? []);
  const item = { ...given };

  if (item.module && item.route) {
    const { show, module } = screenAccess(session, item.route);
    if (!show) return undefined;
    item.new = isOn(module?.is_new);
    if (isOn(module?.is_hidden)) item.disabled = true;
  }
  if (isOn(item.disabled)) return undefined;

  if (LEADERS.includes(role ?? '')) {
    if (item.pos_required && !isOn(shop.is_pos) && isOn(shop.is_onlineshop)) return undefined;
  } else if (item.permitted?.length) {
    if (!item.permitted.some(({ id }) => id === role)) return undefined;
  } else if (item.exclude?.some(({ id }) => id === role)) return undefined;
  return item.menus ? { ...item, menus: filterMenus(item.menus) } : item;
}

/** The side menu, filtered by the session's rights, role and store type. */
export const menuFor = (session: Session): SidebarMenuItem[][] =>
  (isOn(session.store.is_franchisor) ? SIDEBAR_MENU_FRANCHISOR : SIDEBAR_MENU).map((group) =>
    copyArray(group).flatMap((item) => filterItem(session, item) ?? []),
  );

export const GET_SIDEBAR_MENU = () => menuFor(store.getState().auth);
