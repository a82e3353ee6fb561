/*
 * Pins down how the raw status fields of an application become a request state, which decisions
 * are announced and which items are listed. The cases matter most where two rules overlap, since
 * the order of the checks in requestOf then decides.
 */
import type { Activation, Channel } from '@/actions/ServiceFacade';
import { noticesOf, overview, REQUEST, requestOf } from './status';

/**
 * Without a state the item has no application at all. With {} it has one that is waiting, as
 * status 1 with 'P' is the base that the given fields override.
 */
const item = (id: number, state?: Partial<Activation>): Channel => ({
  id,
  alias_name: `Item ${id}`,
  main_store: state ? [{ id: id * 10, store_id: 1, status: 1, activation_status: 'P', ...state }] : [],
});

// Overlaps are covered on purpose of order: '2' with 'P' is approved, and 'Non Aktif' with 'X' is
// waiting, not canceled. An application without fields is rejected, while a missing one is none.
it.each([
  [{ status: 0, activation_status: 'A' }, 'new'],
  [{ status: '', activation_status: 'A' }, 'new'],
  [{ status: '1', activation_status: 'A' }, 'approved'],
  [{ status: '2', activation_status: 'P' }, 'approved'],
  [{ status: 1, activation_status: 'P' }, 'waiting'],
  [{ status: 'Non Aktif', activation_status: 'X' }, 'waiting'],
  [{ status: 1, activation_status: 'X' }, 'canceled'],
  [{ status: 3, activation_status: 3 }, 'rejected'],
  [{}, 'rejected'],
  [undefined, 'none'],
] as const)('%j is %s', (state, request) => {
  expect(requestOf(state)).toBe(REQUEST[request]);
});

// Four items drop out: 3 stands at 'A', 4 has is_notif 0, 5 has no application and 8 has status 1,
// which is no decision.
it('lists decisions that have not been dismissed', () => {
  const decided = { status: 3, is_notif: 1 as const };
  const items = [
    item(1, { ...decided, status: 2, activation_status: 'P' }),
    item(2, { ...decided, activation_status: '2' }),
    item(3, { ...decided, activation_status: 'A' }),
    item(4, { ...decided, activation_status: 3, is_notif: 0 }),
    item(5),
    item(6, { ...decided, activation_status: 'X' }),
    item(7, { ...decided, activation_status: 'P' }),
    item(8, { ...decided, status: 1, activation_status: 'X' }),
  ];
  // The ids are those of the applications, ten times the item's. Item 7 is listed because of
  // status 3, and as its 'P' makes it waiting, it does not count as accepted.
  expect(noticesOf(items)).toEqual([
    { id: 10, name: 'Item 1', isAccepted: true },
    { id: 20, name: 'Item 2', isAccepted: false },
    { id: 60, name: 'Item 6', isAccepted: false },
    { id: 70, name: 'Item 7', isAccepted: false },
  ]);
});

// An application for item 20 alone does not list it: without wallets, only 19 remains. With a
// wallet applied for, 20 appears even though it has no application itself.
it('lists the kinds that the store has applied for', () => {
  const listed = (...items: Channel[]) => overview(items).listed.map(({ id }) => id);
  expect(listed(item(1), item(2), item(19))).toEqual([]);
  expect(listed(item(1, {}), item(2), item(19))).toEqual([1, 2]);
  expect(listed(item(1), item(19, {}), item(20, {}))).toEqual([19]);
  expect(listed(item(1, {}), item(19, {}), item(20))).toEqual([1, 19, 20]);
});
