import { store, type RootState } from '@/state';
import type { Id, PermissionNode } from '@/state/records';
import { isOn } from '@/utils/values';

export type Feature = 'index' | 'show' | 'store' | 'update' | 'destroy';

/**
 * A visibility rule. Criteria are not combined: a later one overrides an earlier one, and a granted
 * `permission` overrides them all.
 */
export type FeatureRule = {
  is_franchisor?: boolean;
  urls?: string[];
  users?: Id[];
  roles?: string[];
  blocked_roles?: string[];
  blocked_urls?: string[];
  blocked_users?: Id[];
  permission?: { module: string; feature: Feature; extract?: boolean };
};

type Session = Pick<RootState['auth'], 'user' | 'store'>;

/** Walks the whole tree and gives the last node that grants the feature. */
function findGrant(nodes: PermissionNode[], module: string, feature: Feature): PermissionNode | undefined {
  let found: PermissionNode | undefined;
  for (const node of nodes) {
    const grants =
      node.key === module && node.accesses.some((it) => it.name === feature && isOn(it.can_access));
    const inner = !grants && isOn(node.have_child) ? findGrant(node.child ?? [], module, feature) : undefined;
    found = (grants ? node : inner) ?? found;
  }
  return found;
}

/** Fails closed: rights that have not loaded yet grant nothing. */
export function evaluateRule({ user, store: shop }: Session, rule: FeatureRule) {
  const { permission } = rule;
  const has = <Item>(list: Item[], item: unknown) => list.includes(item as Item);
  let show = false;
  if (rule.is_franchisor) show = isOn(shop.is_franchisor);
  if (rule.urls?.length) show = has(rule.urls, shop.url_id);
  if (rule.users?.length) show = has(rule.users, user.id);
  if (rule.roles?.length) show = has(rule.roles, shop.role_id);
  if (rule.blocked_roles?.length) show = !has(rule.blocked_roles, shop.role_id);
  if (rule.blocked_urls?.length) show = !has(rule.blocked_urls, shop.url_id);
  if (rule.blocked_users?.length) show = !has(rule.blocked_users, user.id);
  if (!permission) return { show, module: undefined };
  // An empty tree that the service really sent means an unrestricted user.
  if (user.permissions?.length === 0) return { show: true, module: undefined };
  const module = findGrant(user.permissions ?? [], permission.module, permission.feature);
  return { show: show || Boolean(module), module };
}

/**
 * Whether the role editor offers this right and the user doesn't have it. Unlike in a rule, a right that isn't in the
 * tree is refused to nobody.
 */
export function isRefused(nodes: PermissionNode[] | null | undefined, module: string, feature: Feature) {
  if (!nodes) return true;
  const offered = (below: PermissionNode[]): PermissionNode['accesses'] =>
    below.flatMap(({ key, accesses, child }) => [
      ...accesses.filter(({ name, is_hidden }) => key === module && name === feature && !isOn(is_hidden)),
      ...offered(child ?? []),
    ]);
  const found = offered(nodes);
  return found.length > 0 && !found.some(({ can_access }) => isOn(can_access));
}

type Extracted = { show: boolean; module: PermissionNode | Record<string, never> };

/** Evaluates a rule for the signed-in user in the selected store. Screens use `useRights` instead. */
export function SHOW_FEATURE_BY(rule: FeatureRule & { permission: { extract: true } }): Extracted;
export function SHOW_FEATURE_BY(rule: FeatureRule): boolean;
export function SHOW_FEATURE_BY(rule: FeatureRule): boolean | Extracted {
  const { show, module } = evaluateRule(store.getState().auth, rule);
  return rule.permission?.extract ? { show, module: module ?? {} } : show;
}

export type StoreKind = 'franchisor' | 'franchisee' | 'plain';

export function storeKind(shop: Session['store']): StoreKind {
  if (isOn(shop.is_franchisor)) return 'franchisor';
  return shop.franchisor_reference_id ? 'franchisee' : 'plain';
}
