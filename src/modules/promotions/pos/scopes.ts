import type { Named, ScopeRow } from '@/actions/ServiceFacade';
import type { PickerName } from '../pickers';

type Scope = {
  picker: PickerName;
  /** The list in the body, and how its rows name what they hold; the quantity's name follows from that. */
  list: string;
  id: string;
  /** One quantity for everything takes the place of those in the rows. */
  sharesQuantity?: boolean;
};

/** What must be bought, and what comes free. */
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

const qtyOf = ({ id }: Scope) => `${id}_qty`;

export const pickedOf = (row: ScopeRow, scope: Scope): Named => ({
  id: (row[scope.id] ?? row.id) as Named['id'],
  name: row.name ?? '',
});

export const quantityOf = (row: ScopeRow, scope: Scope) => Number(row[qtyOf(scope)] ?? row.qty) || 1;

export const rowOf = ({ id, name }: Named, scope: Scope): ScopeRow => ({
  name,
  [scope.id]: id,
  [qtyOf(scope)]: 1,
});

/** Rows of a record name their quantity otherwise than new ones; both names then say the same. */
export const withQuantity = (row: ScopeRow, scope: Scope, quantity: number): ScopeRow => ({
  ...row,
  ...('qty' in row && { qty: quantity }),
  [qtyOf(scope)]: quantity,
});

/** A row as it is sent, where one quantity holds for everything. */
export const withoutQuantity = (row: ScopeRow, scope: Scope): ScopeRow =>
  'id' in row ? row : { ...row, [qtyOf(scope)]: '' };

/** A row as it is sent with a quantity of its own: one that never had any counts once, as it shows. */
export const withOwnQuantity = (row: ScopeRow, scope: Scope): ScopeRow =>
  Number(row[qtyOf(scope)] ?? row.qty) ? row : withQuantity(row, scope, 1);

/** A row of a record, named as new ones are. */
export const namedRow = (row: ScopeRow, scope: Scope): ScopeRow =>
  'id' in row ? { ...row, [scope.id]: row.id, [qtyOf(scope)]: row.qty } : row;
