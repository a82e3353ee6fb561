import { act, renderHook } from '@testing-library/react-native';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import type { ReadResult } from '../hooks/recordLoader';
import { saveLatest } from './saveLatest';
import { useDraft } from './useDraft';

type Price = { price: number; note: string };

const refuse = jest.spyOn(toast, 'error').mockImplementation();

/** A record of the service, which answers when the test lets it. */
function serve(stored: Price) {
  let isLost = false;
  const log: string[] = [];
  return {
    log,
    lose: () => (isLost = true),
    read: async (): Promise<ReadResult<Price>> => {
      log.push('read');
      return isLost ? { status: false } : { status: true, data: { ...stored } };
    },
    write: async (next: Price) => {
      log.push(JSON.stringify(next));
      await Promise.resolve();
      Object.assign(stored, next);
      return { status: true };
    },
  };
}

test("a save keeps a colleague's change, and what the save before it has changed", async () => {
  const { read, write, log } = serve({ price: 22, note: 'by a colleague' });
  const saves = [
    saveLatest(read, (latest) => write({ ...latest, price: 99 })),
    saveLatest(read, (latest) => write({ ...latest, note: 'mine' })),
  ];
  expect(await Promise.all(saves)).toEqual([{ status: true }, { status: true }]);
  expect(log).toEqual(['read', '{"price":99,"note":"by a colleague"}', 'read', '{"price":99,"note":"mine"}']);
});

test('nothing is sent if the record cannot be read, and the user is told', async () => {
  const { read, write, log, lose } = serve({ price: 22, note: '' });
  lose();
  expect(await saveLatest(read, write)).toEqual({ status: false });
  expect(log).toEqual(['read']);
  expect(refuse).toHaveBeenCalledWith(language.notReadAgain);
});

test('an amount or a percentage stays the one that the user has chosen', () => {
  const { result } = renderHook(() => useDraft({ amount: 0, percentage: 10, ends: 'May', isEndless: 0 }));
  const changedMeanwhile = { amount: 5000, percentage: 0, ends: '', isEndless: 1 };
  const merge = () => result.current.over(changedMeanwhile, ['amount', 'percentage'], ['ends', 'isEndless']);
  expect(merge()).toEqual(changedMeanwhile);
  act(() => result.current.set({ percentage: 15 }));
  expect(merge()).toEqual({ amount: 0, percentage: 15, ends: '', isEndless: 1 });
  act(() => result.current.set({ ends: 'June' }));
  expect(merge()).toEqual({ amount: 0, percentage: 15, ends: 'June', isEndless: 0 });
});

test('in a list of texts, only what the user has added and removed changes', () => {
  const { result } = renderHook(() => useDraft({ tables: ['T1', 'T2'] }));
  act(() => result.current.set({ tables: ['T2', 'T3'] }));
  expect(result.current.over({ tables: ['T1', 'T2', 'T99'] })).toEqual({ tables: ['T2', 'T99', 'T3'] });
});
