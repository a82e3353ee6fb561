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
 * The text of a field: it follows the caller's value, and keeps what is being typed (a point still without
 * decimals, an emptied number) as long as that stands for the value.
 */
export function useTyped(field: RefObject<TextInput | null>, given: TypedValue, rules: TypedRules) {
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
    /** For a value that was not typed. Like `type`, it returns what to report, or nothing where it is refused. */
    accept: (next: string | number) => store(acceptValue(next, rules)),
    type,
    onSelectionChange: caret.onSelectionChange,
    /** Editing has ended: the value itself shows again. */
    settle: () => setDraft(undefined),
    /** Empties the field without reporting it. */
    empty: () => {
      setValue('');
      setDraft(undefined);
    },
  };
}
