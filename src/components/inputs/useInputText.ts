import { useState, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { useOnChange } from '../hooks/useOnChange';
import { useCaret } from './caret';
import {
  acceptEdit,
  acceptValue,
  isSameValue,
  showValue,
  type Accepted,
  type TypedRules,
  type TypedValue,
} from './typed';

/**
 * A field's text. Follows the caller's value, but keeps a partial entry (a trailing point, a cleared number)
 * for as long as it equals that value.
 */
export function useInputText(field: RefObject<TextInput | null>, given: TypedValue, rules: TypedRules) {
  const [value, setValue] = useState(given);
  const [draft, setDraft] = useState<string>();
  useOnChange(given, () => {
    setValue(given);
    if (!isSameValue(given, value, rules)) setDraft(undefined);
  });
  const text = draft ?? showValue(value, rules);
  const caret = useCaret(field, text);

  function store(accepted: Accepted | undefined) {
    if (!accepted) return undefined;
    setDraft(accepted.shown);
    if (rules.keepsNumber && accepted.shown === '') return undefined;
    setValue(accepted.value);
    return accepted;
  }

  function type(typed: string) {
    const accepted = store(acceptEdit(text, typed, rules));
    // Regrouping the thousands must not move the caret.
    if (accepted && rules.decimal) caret.keep(typed, accepted.shown);
    return accepted;
  }

  return {
    value,
    text,
    /** Sets a value that was not typed. Like `type`, returns what to report, or undefined if rejected. */
    accept: (next: string | number) => store(acceptValue(next, rules)),
    type,
    onSelectionChange: caret.onSelectionChange,
    /** Call on blur to show the formatted value again. */
    settle: () => setDraft(undefined),
    /** Clears the field without reporting a change. */
    empty: () => {
      setValue('');
      setDraft(undefined);
    },
  };
}
