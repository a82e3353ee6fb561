import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { ListQuery } from '@/services/endpoint';
import { store } from '@/state';
import { useBulkPicks } from './useBulkPicks';
import { usePagedList } from './usePagedList';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const settled = () => act(async () => undefined);

/** A list with two rows to a page. Both pages are loaded, and all rows ticked. */
async function tickAll(first: number[]) {
  const service = { rows: first, isDown: false };
  const read = async ({ page = 1, search }: ListQuery) => ({
    status: !service.isDown,
    data: search ? [] : service.rows.slice(Number(page) * 2 - 2, Number(page) * 2).map((id) => ({ id })),
    meta: { current_page: Number(page), last_page: 2 },
    summary: {},
  });
  const { result } = renderHook(
    () => {
      const list = usePagedList(read);
      return { list, picks: useBulkPicks(list, Infinity, ({ id }) => id) };
    },
    { wrapper },
  );
  await settled();
  act(() => result.current.list.loadMore());
  await settled();
  act(() => result.current.picks.setPicked(result.current.list.items));
  return {
    service,
    list: () => result.current.list,
    settle: (isUncertain: boolean) =>
      act(async () => result.current.picks.settle({ status: false, isUncertain })),
    ticked: () => result.current.picks.picked.map(({ id }) => id),
  };
}

test.each([
  ['a refusal', false, [1, 2, 3, 4], [1, 2, 3, 4]],
  ['a lost answer, of which nothing was done', true, [1, 2, 3, 4], [1, 2, 3, 4]],
  ['a lost answer, of which some was done', true, [2, 3], [2, 3]],
  ['a lost answer, of which all was done', true, [5, 6, 7, 8], []],
  ['a lost answer, and a new row that pushed another off the page', true, [9, 1, 2, 3, 4], [1, 2, 3, 4]],
])('after %s, only what was done is unticked', async (_name, isUncertain, rows, left) => {
  const { service, settle, ticked } = await tickAll([1, 2, 3, 4]);
  service.rows = rows;
  await settle(isUncertain);
  expect(ticked()).toEqual(left);
});

test('while the connection is lost, ticks wait for the same rows, not for a search', async () => {
  const { service, list, settle, ticked } = await tickAll([1, 2, 3, 4]);
  service.rows = [2, 3, 4];
  service.isDown = true;
  await settle(true);
  expect(ticked()).toEqual([1, 2, 3, 4]);

  service.isDown = false;
  act(() => list().refresh());
  await settled();
  expect(ticked()).toEqual([2, 3, 4]);

  service.isDown = true;
  await settle(true);
  service.isDown = false;
  act(() => list().setSearch('Kopi'));
  await settled();
  expect(list().items).toEqual([]);
  expect(ticked()).toEqual([2, 3, 4]);
});
