import { useRef } from 'react';
import { pinStore } from '@/services/storeScope';

/** Sends one change after the other, so that the last one given is the one that stays. */
export function useInOrder() {
  const before = useRef<Promise<unknown>>(Promise.resolve());
  return <Result>(send: () => Promise<Result>): Promise<Result> => {
    const inStore = pinStore();
    const sent = before.current.then(() => inStore(send));
    before.current = sent.catch(() => undefined);
    return sent;
  };
}
