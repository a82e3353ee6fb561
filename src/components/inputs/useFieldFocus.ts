import { useState, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import { nextField, useFieldOrder } from './nextField';

export type LockProps = {
  disabled?: boolean;
  readOnly?: boolean;
  /** Can't be typed into until its pencil is pressed. */
  update?: boolean;
  /** Asked for in place of unlocking. */
  onRequestUpdate?: () => void;
};

const UNLOCK = 200;

/** Focus and pencil lock of a text field. Leaving the field locks it again. */
export function useFieldFocus(field: RefObject<TextInput | null>, lock: LockProps) {
  const [isFocused, setFocused] = useState(false);
  const [hasNext, setHasNext] = useState(false);
  const isLocked = Boolean(lock.update) && !isFocused;
  const canType = !lock.readOnly && !lock.disabled && !isLocked;
  useFieldOrder(field, canType);

  function focus() {
    // A browser also focuses a field that is not editable.
    if (isLocked) return;
    setFocused(true);
    setHasNext(Boolean(nextField(field.current)));
  }

  function unlock() {
    if (lock.onRequestUpdate) return lock.onRequestUpdate();
    setFocused(true);
    setTimeout(() => field.current?.focus(), UNLOCK);
  }

  return { isFocused, isLocked, canType, hasNext, focus, blur: () => setFocused(false), unlock };
}
