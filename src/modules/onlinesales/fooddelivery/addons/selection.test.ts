/*
 * Tests the rules for choosing add-ons for a menu item: toggling, underfilled groups and dropping
 * add-ons that no group holds any more.
 */
import type { GrabFoodAddOnGroupRecord } from '@/actions/ServiceFacade';
import { keepKnown } from '../shared/menuItems';
import { underfilledGroup, toggleGroup, toggleItem } from './selection';

const item = (id: number) => ({ id, name: `Item ${id}`, is_available: 1 as const });
/**
 * The group takes the id of its first item, so at least one id must be passed. The maximum may be
 * a string or a number.
 */
const group = (selected_item_max: number | string, ...ids: number[]): GrabFoodAddOnGroupRecord => ({
  id: ids[0]!,
  name: 'Topping',
  is_must_selected: 0,
  selected_item_min: 0,
  selected_item_max,
  is_available: 1,
  addon_items: ids.map(item),
});

// With a maximum of 3, none chosen passes, two fail, and three or all five pass.
test('a group is offered with none of its add-ons or with as many as customers may take', () => {
  const topping = group('3', 1, 2, 3, 4, 5);
  const short = (...ids: number[]) => underfilledGroup(ids.map(item), [topping]);
  expect(short()).toBeUndefined();
  expect(short(1, 2)).toBe(topping);
  expect(short(1, 2, 3)).toBeUndefined();
  expect(short(1, 2, 3, 4, 5)).toBeUndefined();
});

// The second case starts from a partly chosen group: toggling it clears the group instead of
// completing it, and item 9 from outside stays.
test('a group is selected and deselected as a whole', () => {
  const topping = group(2, 1, 2);
  expect(toggleGroup([item(9)], topping)).toEqual([item(9), item(1), item(2)]);
  expect(toggleGroup(toggleItem([item(9)], item(2)), topping)).toEqual([item(9)]);
});

test('an add-on that has left all groups is no longer chosen', () => {
  expect(keepKnown([item(1), item(7)], [group(1, 1, 2)])).toEqual([item(1)]);
});
