import { useRef, useState } from 'react';
import { useLatest } from '../hooks/useLatest';
import { useOnChange } from '../hooks/useOnChange';
import { isKeystroke } from './numberText';
import {
  acceptEdit,
  acceptValue,
  isSameValue,
  isZero,
  showValue,
  type Accepted,
  type TypedRules,
  type TypedValue,
} from './typed';

/**
 * A field's text. Follows the caller's value, but keeps a partial entry (a trailing point, a cleared number)
 * for as long as it equals that value.
 */
export function useInputText(given: TypedValue, rules: TypedRules, isFocused: boolean) {
  const [value, setValue] = useState(given);
  const [draft, setDraft] = useState<string>();
  useOnChange(given, () => {
    setValue(given);
    if (!isSameValue(given, value, rules)) setDraft(undefined);
  });
  // An untouched 0 becomes a placeholder, so that a digit typed in front of it doesn't make 50 of 5.
  const isZeroHidden = isFocused && draft === undefined && isZero(value, rules);
  const text = draft ?? (isZeroHidden ? '' : showValue(value, rules));
  const latest = useLatest({ value, text });
  /** The text as the last key left it. The next key builds on it if it is faster than our formatted text. */
  const keyed = useRef('');

  function store(accepted: Accepted | undefined, isTyped: boolean) {
    if (!accepted) return undefined;
    const isKept = rules.keepsNumber && accepted.shown === '';
    latest.set({ value: isKept ? latest.get().value : accepted.value, text: accepted.shown });
    setDraft(isTyped || accepted.shown === '' ? accepted.shown : undefined);
    if (isKept) return undefined;
    setValue(accepted.value);
    return accepted;
  }

  function type(typed: string, isAtEnd: boolean) {
    const shown = latest.get().text;
    const before = !isKeystroke(shown, typed) && isKeystroke(keyed.current, typed) ? keyed.current : shown;
    keyed.current = typed;
    return store(acceptEdit(before, typed, rules, isAtEnd), true);
  }

  return {
    value,
    text,
    isZeroHidden,
    /** The value as of the last event, which may not be rendered yet. */
    latest: () => latest.get().value,
    /** Sets a value that was not typed. Like `type`, returns what to report, or undefined if rejected. */
    accept: (next: string | number) => store(acceptValue(next, rules), false),
    type,
    /** Call on blur to show the formatted value again. */
    settle: () => setDraft(undefined),
    /** Clears the field without reporting a change. */
    empty: () => {
      setValue('');
      setDraft(undefined);
    },
  };
}
