import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { language } from '@/languages';
import { trackRequest } from '@/services/saves';
import { requestStore } from '@/services/pinStore';
import { dispatch, store } from '@/state';
import { toast } from '@/state/overlays';
import type { StoreRecord } from '@/state/records';
import { setStore } from '@/state/setters';
import { submitLatest, submitTo } from './documentQueue';
import { useBooking } from './useBooking';
import { useDocument } from './useDocument';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const selectStore = (url_id: string) => act(() => void dispatch(setStore({ url_id } as StoreRecord)));

let sent: string[];
let stored: string[];
let waiting: (() => void)[];

const write = (name: string) => () => {
  sent.push(`${name} to ${requestStore()}`);
  return new Promise<{ status: boolean }>((resolve) =>
    waiting.push(() => {
      stored.push(name);
      trackRequest({ method: 'POST' }, 'any')(true);
      resolve({ status: true });
    }),
  );
};
const respond = () => act(async () => waiting.shift()?.());

async function openPurchase(id = 1) {
  const read = async () => ({ status: true, data: [...stored] });
  const page = renderHook(() => useDocument(read, { key: ['purchase', id] }), { wrapper });
  await act(async () => undefined);
  return page;
}

beforeEach(() => {
  [sent, stored, waiting] = [[], [], []];
  selectStore('kopi');
});

test('different changes wait their turn and go to their own store; a repeated press is dropped', async () => {
  const { result } = await openPurchase();
  act(() => {
    for (const press of ['file 1', 'file 1', 'file 2']) void result.current.change(write(press), { press });
  });
  expect(sent).toEqual(['file 1 to kopi']);
  selectStore('teh');
  expect(result.current.isBusy).toBe(false);
  await respond();
  await respond();
  expect(sent).toEqual(['file 1 to kopi', 'file 2 to kopi']);
});

test('a change that throws does not hold up the next one', async () => {
  const { result } = await openPurchase();
  await act(async () => {
    result.current.change(() => Promise.reject(new Error('unreadable file'))).catch(() => undefined);
    void result.current.change(write('discount'));
  });
  await respond();
  expect(result.current).toMatchObject({ data: ['discount'], isBusy: false });
});

test('a document that is reopened during its payment waits for it, then shows it', async () => {
  const first = await openPurchase();
  act(() => void submitTo(['purchase', '1'], write('payment')).then(first.result.current.reload));
  first.unmount();

  const [again, other] = [await openPurchase(), await openPurchase(2)];
  expect(again.result.current).toMatchObject({ data: [], isBusy: true, isStale: true });
  expect(other.result.current).toMatchObject({ isBusy: false, isStale: false });
  await respond();
  expect(again.result.current).toMatchObject({ data: ['payment'], isBusy: false, isStale: false });
});

test('a write that was stored although its response was lost counts as accepted, and says so', async () => {
  let isLineDown = false;
  const read = async () =>
    isLineDown ? { status: false as const } : { status: true as const, data: [...stored] };
  const page = renderHook(() => useDocument(read, { key: 'purchase' }), { wrapper });
  const form = renderHook(() => useBooking('purchase'), { wrapper });
  await act(async () => undefined);

  const lose = (name?: string) => async () => {
    if (name) stored.push(name);
    toast.error(language.somethingWentWrong);
    return { status: false, isUncertain: true };
  };
  const outcomeOf = async (sending: () => Promise<unknown>) => {
    let outcome: unknown;
    await act(async () => void (outcome = await sending()));
    return [outcome, toast.get()?.props.desc];
  };
  const found = [expect.objectContaining({ status: true }), language.savedAfterAll];
  const { change } = page.result.current;

  expect(await outcomeOf(() => change(lose('note')))).toEqual([true, language.savedAfterAll]);
  expect(await outcomeOf(() => change(lose()))).toEqual([false, language.somethingWentWrong]);
  expect(await outcomeOf(() => submitTo('purchase', lose('discount')))).toEqual(found);
  expect(await outcomeOf(() => form.result.current(lose('payment 1')))).toEqual(found);

  // The line stays down, so only the next press finds the payment.
  isLineDown = true;
  const [lost] = await outcomeOf(() => form.result.current(lose('payment 2')));
  expect(lost).toMatchObject({ status: false });
  isLineDown = false;
  const again = jest.fn();
  expect(await outcomeOf(() => form.result.current(again))).toEqual(found);
  expect(again).not.toHaveBeenCalled();
});

test("a colleague's change is not taken for a form's lost save", async () => {
  await openPurchase();
  stored.push('by a colleague');
  const read = async () => ({ status: true as const, data: { payments: [...stored] } });
  const save = (mine?: string) =>
    submitLatest(['purchase', 1], read, async () => {
      if (mine) stored.push(mine);
      return { status: false, isUncertain: true };
    });
  await act(async () => expect(await save()).toMatchObject({ status: false }));
  await act(async () => expect(await save('mine')).toMatchObject({ status: true }));
});
