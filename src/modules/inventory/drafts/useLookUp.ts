import { useEffect, useEffectEvent, useRef, useState } from 'react';

const DEBOUNCE = 750;

/** Fewer characters behind an entered code are a correction by hand, not another scan. */
const SHORTEST_CODE = 4;

/** A scanner types its next code behind one that is still in the field. */
const lastCode = (text: string, entered: string) =>
  text.startsWith(entered) && text.length - entered.length >= SHORTEST_CODE
    ? text.slice(entered.length)
    : text;

/**
 * A field for typed or scanned codes. Each is looked up once: after a pause, or at once on Enter. One that comes
 * during a lookup waits for its turn.
 */
export function useLookUp(find: (code: string) => Promise<boolean>) {
  const [code, setCode] = useState('');
  const [due, setDue] = useState<{ code: string; isNow?: boolean }>();
  const [running, setRunning] = useState<string>();
  const entered = useRef('');

  const start = useEffectEvent(async (wanted: string) => {
    setDue(undefined);
    setRunning(wanted);
    // The next code may be in the field by then.
    if (wanted.trim() && (await find(wanted.trim()))) setCode((now) => (now === wanted ? '' : now));
    setRunning(undefined);
  });
  useEffect(() => {
    if (!due || running !== undefined) return undefined;
    const timer = setTimeout(() => void start(due.code), due.isNow ? 0 : DEBOUNCE);
    return () => clearTimeout(timer);
  }, [due, running]);

  return {
    code,
    type(text: string) {
      if (!text.startsWith(entered.current)) entered.current = '';
      setCode(text);
      setDue({ code: text });
    },
    submit(text: string) {
      const wanted = lastCode(text, entered.current);
      entered.current = wanted;
      setCode(wanted);
      setDue(text === running ? undefined : { code: wanted, isNow: true });
    },
  };
}
