import { useEffect, useEffectEvent, useState } from 'react';
import { useOnChange } from '../hooks/useOnChange';
import { findEdit } from './numberText';
import { plainPhone } from './typed';

// The numbering metadata is heavy, so it loads only once a number is edited or is foreign.
const loadRules = () => import('./phone');

const HOME = 'ID';
const HOME_CODE = '+62';

/** The formatter would put a deleted bracket or dash straight back, so the digit before it goes as well. */
function deleteThroughFormatting(before: string, after: string) {
  const isFormattingDeleted = after.length === before.length - 1 && plainPhone(after) === plainPhone(before);
  if (!isFormattingDeleted) return after;
  const { head, tail } = findEdit(before, after);
  return head.replace(/\d(?=\D*$)/, '') + tail;
}

/** The formatted text and the country of a phone field. */
export function usePhone(value: string | null | undefined, onChange?: (phone: string) => void) {
  const [rules, setRules] = useState<Awaited<ReturnType<typeof loadRules>>>();
  const [country, setCountry] = useState(HOME);
  const dialCode = rules?.dialCodeOf(country) ?? HOME_CODE;
  const [text, setText] = useState(value || dialCode);
  useOnChange(value, () => {
    if (value !== plainPhone(text)) setText(value || dialCode);
  });

  const load = async () => setRules(await loadRules());

  const showFlag = useEffectEvent((loaded: typeof rules) => {
    setRules(loaded);
    setCountry(loaded?.readPhone(value ?? '', country).country ?? country);
  });
  const isForeign = Boolean(value?.startsWith('+') && !value.startsWith(HOME_CODE));
  useEffect(() => {
    if (isForeign) void loadRules().then((loaded) => showFlag(loaded));
  }, [isForeign]);

  /** Handles a change and returns the formatted text. */
  function type(edited: string, chosen = country) {
    const typed = rules ? deleteThroughFormatting(text, edited) : edited;
    const read = rules?.readPhone(typed, chosen) ?? { shown: typed, country: chosen };
    setText(read.shown);
    setCountry(read.country);
    onChange?.(plainPhone(typed));
    return read.shown;
  }

  return { text, country, load, type };
}
