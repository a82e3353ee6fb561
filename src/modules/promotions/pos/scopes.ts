import type { DecimalValue, Named, ScopeRow } from '@/actions/ServiceFacade';
import { readNumber } from '@/utils';
import type { PickerName } from '../pickers';

type Scope = {
  picker: PickerName;
  /** The list's key in the request body. */
  list: string;
  /** The id field of its rows; with "_qty" appended, the quantity field. */
  id: string;
  /** `promo_buy_qty`, when it applies, replaces the quantities of these rows. */
  sharesQuantity?: boolean;
};

export const scopes = {
  free_products: { picker: 'goods', list: 'group-promo_free_product_id', id: 'promo_free_product_id' },
  valid_products: {
    picker: 'goods',
    list: 'group-promo_buy_product',
    id: 'promo_buy_product_id',
    sharesQuantity: true,
  },
  valid_product_groups: {
    picker: 'groups',
    list: 'group-promo_buy_product_group_id',
    id: 'promo_buy_product_group_id',
    sharesQuantity: true,
  },
  valid_products_combos: {
    picker: 'combos',
    list: 'group-promo_buy_product_combo_id',
    id: 'promo_buy_product_combo_id',
  },
  valid_brand: { picker: 'brands', list: 'group-promo_buy_brand_id', id: 'promo_buy_brand_id' },
} satisfies Record<string, Scope>;

export type ScopeName = keyof typeof scopes;
export const scopeNames = Object.keys(scopes) as ScopeName[];

/** A row in the editor. `stored` is the row as it came with the record, and `qty` replaces its quantity. */
export type ScopeItem = Named & { qty?: DecimalValue; stored?: ScopeRow };

export const newItem = ({ id, name }: Named): ScopeItem => ({ id, name, qty: '1' });

const qtyField = ({ id }: Scope) => `${id}_qty`;
const storedQty = (stored: ScopeRow, scope: Scope) => (stored.qty ?? stored[qtyField(scope)]) as DecimalValue;

/** A row that was saved under a shared quantity has none of its own, and starts at 1. */
export const itemOf = (stored: ScopeRow, scope: Scope, hasOwnQuantity: boolean): ScopeItem => ({
  id: (stored[scope.id] ?? stored.id) as Named['id'],
  name: stored.name ?? '',
  qty: !hasOwnQuantity && !readNumber(storedQty(stored, scope)) ? '1' : undefined,
  stored,
});

export const quantityOf = ({ qty, stored = {} }: ScopeItem, scope: Scope) =>
  qty ?? (readNumber(storedQty(stored, scope)) || 1);

type RowOptions = {
  hasOwnQuantity: boolean;
  /** Adds the body's id and quantity fields to an unchanged stored row too. */
  namesStored: boolean;
};

/** A row of the request body. An unchanged stored row goes back as it came. */
export function bodyRowOf({ id, name, qty, stored }: ScopeItem, scope: Scope, options: RowOptions): ScopeRow {
  const fields = (quantity: unknown) => ({ [scope.id]: id, [qtyField(scope)]: quantity });
  if (!stored) return { name, ...fields(options.hasOwnQuantity ? qty : '') };
  if (options.hasOwnQuantity && qty !== undefined) return { ...stored, qty, ...fields(qty) };
  return options.namesStored ? { ...stored, ...fields(storedQty(stored, scope)) } : stored;
}
