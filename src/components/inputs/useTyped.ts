import { useState, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { useCaret } from './caret';
import { acceptTyped, isSameValue, showValue, type TypedRules, type TypedValue } from './typed';

/**
 * The text of a field: it follows the caller's value, and keeps what is being typed (a point still without
 * decimals, an emptied number) as long as that stands for the value.
 */
export function useTyped(field: RefObject<TextInput | null>, given: TypedValue, rules: TypedRules) {
  const [value, setValue] = useState(given);
  const [followed, setFollowed] = useState(given);
  const [draft, setDraft] = useState<string>();
  if (!Object.is(followed, given)) {
    setFollowed(given);
    if (!isSameValue(given, value, rules)) {
      setValue(given);
      setDraft(undefined);
    }
  }
  const text = draft ?? showValue(value, rules);

  const caret = useCaret(field, text);

  /** Takes what was typed, picked or stepped to; answers the value to report, or nothing where it is refused. */
  function accept(typed: string | number) {
    const accepted = acceptTyped(typed, rules);
    if (!accepted) return undefined;
    if (rules.keepsNumber && accepted.shown === '') {
      setDraft('');
      return undefined;
    }
    setValue(accepted.value);
    setDraft(accepted.shown);
    return accepted;
  }

  /** The same for a text from the keyboard; grouped thousands must not move the caret. */
  function type(typed: string) {
    const accepted = accept(typed);
    if (accepted && rules.decimal) caret.keep(typed, accepted.shown);
    return accepted;
  }

  return {
    value,
    text,
    accept,
    type,
    onSelectionChange: caret.onSelectionChange,
    /** Editing has ended: the value itself shows again. */
    settle: () => setDraft(undefined),
    /** Empties the field without a word to the caller. */
    empty: () => {
      setValue('');
      setDraft(undefined);
    },
  };
}
