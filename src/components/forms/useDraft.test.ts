import { act, renderHook } from '@testing-library/react-native';
import { useDraft } from './useDraft';

test('a list that was edited before its record was refetched keeps what others have added', () => {
  const { result, rerender } = renderHook((record: { ids: number[] }) => useDraft(record), {
    initialProps: { ids: [1, 2, 3] },
  });
  act(() => result.current.set({ ids: [3, 1, 2] }));
  rerender({ ids: [1, 2, 3, 4] });
  act(() => result.current.set({ ids: [3, 2] }));
  expect(result.current.over({ ids: [1, 2, 3, 4, 5] })).toEqual({ ids: [3, 2, 4, 5] });
});
