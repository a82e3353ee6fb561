import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/state';
import { useFront } from './useFront';

type Answer<Data> = { status: boolean; data: unknown } & ({ status: true; data: Data } | { status: boolean });

export type LoadedRecord<Data> = {
  /** The record as last read; absent until then. */
  data?: Data;
  phase: 'loading' | 'ready' | 'failed';
  /** Reads it again and keeps the old one until the new one is there. */
  reload: () => Promise<void>;
};

/**
 * Reads what a screen is about: at first, for another `key`, and for another store. With `onFocus` also each time
 * the screen comes to the front. Only the latest question counts, and a failed reload keeps what there was.
 */
export function useRecord<Data>(
  read: () => Promise<Answer<Data>>,
  { key, onFocus = false }: { key?: unknown; onFocus?: boolean } = {},
): LoadedRecord<Data> {
  const shop = useSelector((state: RootState) => state.auth.store.url_id);
  const question = JSON.stringify([key, shop]);
  const [answer, setAnswer] = useState<{ question: string; data?: Data; failed?: boolean }>({ question });
  const latest = useRef(0);
  const isFront = useFront();

  async function reload() {
    latest.current += 1;
    const mine = latest.current;
    const { status, data } = (await read()) as { status: boolean; data: Data };
    if (mine !== latest.current) return;
    setAnswer((before) =>
      status
        ? { question, data }
        : { question, failed: true, data: before.question === question ? before.data : undefined },
    );
  }

  const load = useEffectEvent(reload);
  const asked = useRef('');
  useEffect(() => {
    if (!isFront || (asked.current === question && !onFocus)) return;
    asked.current = question;
    void load();
  }, [question, isFront, onFocus]);

  const data = answer.question === question ? answer.data : undefined;
  const phase =
    data !== undefined ? 'ready' : answer.question === question && answer.failed ? 'failed' : 'loading';
  return { data, phase, reload };
}
