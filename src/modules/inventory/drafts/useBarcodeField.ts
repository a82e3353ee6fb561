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
 * State of a barcode field. Each code is looked up once: debounced, or immediately on Enter. The next codes don't
 * wait for its answer.
 */
export function useBarcodeField(find: (code: string, isEntered: boolean) => Promise<boolean>) {
  const [code, setCode] = useState('');
  const [due, setDue] = useState<{ code: string }>();
  const entered = useRef('');
  /** The field's text while it is looked up. */
  const sought = useRef<string>(undefined);

  async function lookUp(wanted: string, isEntered = false) {
    setDue(undefined);
    sought.current = wanted;
    // The field may already hold the next code.
    if (wanted.trim() && (await find(wanted.trim(), isEntered)))
      setCode((now) => (now === wanted ? '' : now));
    if (sought.current === wanted) sought.current = undefined;
  }
  const lookUpTyped = useEffectEvent(lookUp);
  useEffect(() => {
    if (!due) return undefined;
    const timer = setTimeout(() => void lookUpTyped(due.code), DEBOUNCE);
    return () => clearTimeout(timer);
  }, [due]);

  function scan(wanted: string) {
    entered.current = wanted;
    setCode(wanted);
    void lookUp(wanted, true);
  }

  return {
    code,
    /** Looks up a code that was scanned outside the field. */
    scan,
    type(text: string) {
      if (!text.startsWith(entered.current)) entered.current = '';
      sought.current = undefined;
      setCode(text);
      setDue({ code: text });
    },
    submit(text: string) {
      if (text === sought.current) entered.current = text;
      else scan(lastCode(text, entered.current));
    },
  };
}
