import { useEffect, useEffectEvent, useState } from 'react';

const PAUSE = 750;

/**
 * A field for codes that are typed or come from a scanner. Each is looked up once: after a pause, or at once by the
 * Enter key. One that comes while another one is looked up waits for its turn.
 */
export function useLookUp(find: (code: string) => Promise<boolean>) {
  const [code, setCode] = useState('');
  const [due, setDue] = useState<{ code: string; isNow?: boolean }>();
  const [isBusy, setBusy] = useState(false);
  const [entered, setEntered] = useState('');

  const start = useEffectEvent(async (wanted: string) => {
    setDue(undefined);
    setBusy(true);
    // Meanwhile the next one may stand in the field.
    if (wanted.trim() && (await find(wanted.trim()))) setCode((now) => (now === wanted ? '' : now));
    setBusy(false);
  });
  useEffect(() => {
    if (!due || isBusy) return undefined;
    const timer = setTimeout(() => void start(due.code), due.isNow ? 0 : PAUSE);
    return () => clearTimeout(timer);
  }, [due, isBusy]);

  return {
    code,
    type(text: string) {
      // A code that was refused still stands there when the scanner writes the next one behind it.
      const isNext = entered !== '' && text.length > entered.length && text.startsWith(entered);
      const typed = isNext ? text.slice(entered.length) : text;
      setEntered('');
      setCode(typed);
      setDue({ code: typed });
    },
    submit(text: string) {
      setEntered(text);
      setCode(text);
      setDue({ code: text, isNow: true });
    },
  };
}
