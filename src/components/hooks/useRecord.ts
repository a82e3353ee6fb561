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
 * the screen comes to the front; with `enabled` not before that holds. Only the latest question counts, and a failed
 * reload keeps what there was.
 */
export function useRecord<Data>(
  read: () => Promise<Answer<Data>>,
  { key, onFocus = false, enabled = true }: { key?: unknown; onFocus?: boolean; enabled?: boolean } = {},
): LoadedRecord<Data> & { replace: (data: Data) => void } {
  const shop = useSelector((state: RootState) => state.auth.store.url_id);
  const question = JSON.stringify([key, shop]);
  const [answer, setAnswer] = useState<{ question: string; data?: Data; failed?: boolean }>({ question });
  const latest = useRef(0);
  const asked = useRef('');
  const isFront = useFront();

  async function reload() {
    // Whoever still holds the reload of an earlier question must not overtake the present one.
    if (asked.current !== question) return;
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

  /** Shows what a change was answered with; a read that is still under way is older than that. */
  function replace(changed: Data) {
    if (asked.current !== question) return;
    latest.current += 1;
    setAnswer({ question, data: changed });
  }

  const load = useEffectEvent(reload);
  useEffect(() => {
    if (!isFront || !enabled || (asked.current === question && !onFocus)) return;
    asked.current = question;
    void load();
  }, [question, isFront, onFocus, enabled]);

  const data = answer.question === question ? answer.data : undefined;
  const phase =
    data !== undefined ? 'ready' : answer.question === question && answer.failed ? 'failed' : 'loading';
  return { data, phase, reload, replace };
}
