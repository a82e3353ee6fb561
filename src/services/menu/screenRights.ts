import { modules } from '@/constants/modules';
import type { RootState } from '@/state';
import { isOn } from '@/utils/values';
import { evaluateRule } from '../rights';

type Session = Pick<RootState['auth'], 'user' | 'store'>;

/** Drawer screens without a module of their own: the right to any of these routes opens them. */
const OPENED_BY: Record<string, string[]> = {
  PRODUCTS_SCREEN: ['PRODUCT_SCREEN'],
  PROMOTION_MATERIALS_SCREEN: ['VOUCHER_DISCOUNT_SCREEN'],
  CUSTOMER_SUPPLIERS_SCREEN: [
    'CUSTOMER_SCREEN',
    'CUSTOMER_TYPE_SCREEN',
    'CUSTOMER_METER_DETAIL_SCREEN',
    'FEEDBACK_SCREEN',
    'SUPPLIER_SCREEN',
  ],
};

export const modulesOf = (route: string) =>
  (OPENED_BY[route] ?? [route]).flatMap((name) => modules[name] ?? []);

/**
 * Whether a drawer screen may be shown, and the node of the rights tree that grants it. Used by both the menu
 * and the drawer. A franchisor's drawer is not limited by rights.
 */
export function screenAccess(session: Session, route: string) {
  const required = isOn(session.store.is_franchisor) ? [] : modulesOf(route);
  const grants = required
    .map((module) => evaluateRule(session, { permission: { module, feature: 'index' } }))
    .filter(({ show }) => show);
  const grant = grants.find(({ module }) => !isOn(module?.is_hidden)) ?? grants[0];
  return grant ?? { show: required.length === 0, module: undefined };
}
