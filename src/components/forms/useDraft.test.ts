import { act, renderHook } from '@testing-library/react-native';
import { useDraft } from './useDraft';

test("a colleague's entry that arrives while a list is edited is shown and saved", () => {
  const { result, rerender } = renderHook((words: string[]) => useDraft({ words }), {
    initialProps: ['hot', 'sweet'],
  });
  act(() => result.current.set({ words: ['sweet', 'large'] }));
  rerender(['hot', 'sweet', 'new']);
  expect(result.current.values.words).toEqual(['sweet', 'large', 'new']);
  act(() => result.current.set({ words: ['sweet', 'new'] }));
  expect(result.current.over({ words: ['hot', 'sweet', 'new', 'latest'] }).words).toEqual([
    'sweet',
    'new',
    'latest',
  ]);
});

test('a text that was typed and taken back follows the record', () => {
  const { result, rerender } = renderHook((note: string) => useDraft({ note }), { initialProps: 'old' });
  act(() => result.current.set({ note: 'new' }));
  act(() => result.current.set({ note: 'old' }));
  rerender("a colleague's");
  expect([result.current.isChanged, result.current.values.note]).toEqual([false, "a colleague's"]);
});
