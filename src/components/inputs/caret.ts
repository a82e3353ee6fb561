import { useLayoutEffect, useRef, useState, type RefObject } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { charactersAfterCaret, placeCaret } from '@/platform/textField';

const countDigits = (text: string) => text.replace(/[^\d.]/g, '').length;

/** The caret position in reformatted text that keeps the same number of digits after it. */
export function caretPosition(shown: string, digitsBehind: number) {
  let at = shown.length;
  while (at > 0 && countDigits(shown.slice(at)) < digitsBehind) at--;
  // Stay in front of a separator, so that the next backspace deletes a digit.
  return at < shown.length && /[^\d.]/.test(shown[at - 1] ?? '') ? at - 1 : at;
}

/** Keeps the caret in place in a field that groups digits while they are typed. */
export function useCaret(field: RefObject<TextInput | null>, text: string) {
  const [caret, setCaret] = useState<{ at: number }>();
  const behind = useRef(0);
  useLayoutEffect(() => {
    if (caret) placeCaret(field.current, caret.at);
  }, [field, caret]);

  const onSelectionChange: TextInputProps['onSelectionChange'] = ({ nativeEvent }) => {
    behind.current = text.length - nativeEvent.selection.end;
  };

  /** Call on every change, with the raw and the formatted text. */
  function keep(typed: string, shown: string) {
    const characters = charactersAfterCaret(field.current, typed, behind.current);
    const digits = countDigits(typed.slice(typed.length - characters));
    setCaret(digits > 0 ? { at: caretPosition(shown, digits) } : undefined);
  }

  return { onSelectionChange, keep };
}
