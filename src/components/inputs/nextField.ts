import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, type RefObject } from 'react';
import type { TextInput } from 'react-native';

/** Text fields that can be typed into, each with the screen that it stands on. */
const fields = new Map<TextInput, unknown>();

const FOLLOWS = 4;
type Placed = { compareDocumentPosition?: (other: unknown) => number };
const follows = (first: TextInput, second: TextInput) =>
  (((first as unknown as Placed).compareDocumentPosition?.(second) ?? 0) & FOLLOWS) > 0;

/** The text field after this one on its screen, which the return key leads to. */
export function nextField(from: TextInput | null) {
  if (!from) return undefined;
  const later = [...fields].filter(([field, screen]) => screen === fields.get(from) && follows(from, field));
  return later
    .map(([field]) => field)
    .reduce<TextInput | undefined>(
      (nearest, field) => (nearest && follows(nearest, field) ? nearest : field),
      undefined,
    );
}

/** Makes a field one that the return key of the field before it leads to. */
export function useFieldOrder(ref: RefObject<TextInput | null>, canType: boolean) {
  const screen = use(NavigationContext);
  useEffect(() => {
    const field = ref.current;
    if (!field || !canType) return undefined;
    fields.set(field, screen);
    return () => void fields.delete(field);
  }, [ref, canType, screen]);
}
