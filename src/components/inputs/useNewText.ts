import { useEffectEvent, useLayoutEffect, useRef, type RefObject } from 'react';
import type { TextInputInstance } from 'react-native';
import { selectAll } from '@/platform/textField';
import { startAnew } from './nextField';

/** Android runs commands before it shows a new text. */
const UNTIL_SHOWN = 50;

type Shown = {
  text: string;
  /** The same text is new if this changes. */
  unit: unknown;
  /** The field has the cursor, and what is typed replaces its text. */
  isReplaced?: boolean;
};

/**
 * Selects a text that comes while its field has the cursor, such as a suggested price: what is typed would join it.
 * Returns a function that takes what is typed, and leaves out a new text that isn't selected yet.
 */
export function useNewText(field: RefObject<TextInputInstance | null>, { text, unit, isReplaced }: Shown) {
  const isNew = useRef(false);
  const isTyping = useRef(false);

  const select = useEffectEvent(() => {
    if (isNew.current && isReplaced) {
      selectAll(field.current, text);
      startAnew(field.current);
    }
    isNew.current = false;
  });
  useLayoutEffect(() => {
    // Some forms correct what is typed.
    isNew.current = !isTyping.current;
    const timer = setTimeout(() => select(), UNTIL_SHOWN);
    return () => clearTimeout(timer);
  }, [text, unit]);
  useLayoutEffect(() => {
    isTyping.current = false;
  });

  return (typed: string, isAtEnd: boolean) => {
    isTyping.current = true;
    const isAdded = isAtEnd && typed !== text && typed.startsWith(text);
    return isNew.current && isReplaced && isAdded ? typed.slice(text.length) : typed;
  };
}
