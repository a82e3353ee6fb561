import { useEffect, useEffectEvent, useRef, useState } from 'react';

const DEBOUNCE = 750;

/** Fewer characters appended to an entered code are a manual correction, not another scan. */
const SHORTEST_CODE = 4;

/** A scanner appends its next code to one that is still in the field. */
const lastCode = (text: string, entered: string) =>
  text.startsWith(entered) && text.length - entered.length >= SHORTEST_CODE
    ? text.slice(entered.length)
    : text;

/**
 * State of a barcode field. Each code is looked up once: debounced, or immediately on Enter. A code that
 * arrives during a lookup is queued.
 */
export function useBarcodeField(find: (code: string) => Promise<boolean>) {
  const [code, setCode] = useState('');
  const [due, setDue] = useState<{ code: string; isNow?: boolean }>();
  const [running, setRunning] = useState<string>();
  const entered = useRef('');

  const start = useEffectEvent(async (wanted: string) => {
    setDue(undefined);
    setRunning(wanted);
    // The field may already hold the next code.
    if (wanted.trim() && (await find(wanted.trim()))) setCode((now) => (now === wanted ? '' : now));
    setRunning(undefined);
  });
  useEffect(() => {
    if (!due || running !== undefined) return undefined;
    const timer = setTimeout(() => void start(due.code), due.isNow ? 0 : DEBOUNCE);
    return () => clearTimeout(timer);
  }, [due, running]);

  function scan(wanted: string) {
    entered.current = wanted;
    setCode(wanted);
    setDue({ code: wanted, isNow: true });
  }

  return {
    code,
    /** Looks up a code that was scanned outside the field. */
    scan,
    type(text: string) {
      if (!text.startsWith(entered.current)) entered.current = '';
      setCode(text);
      setDue({ code: text });
    },
    submit(text: string) {
      scan(lastCode(text, entered.current));
      if (text === running) setDue(undefined);
    },
  };
}
