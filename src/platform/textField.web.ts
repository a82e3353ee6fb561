import type { TextInputChangeEvent } from 'react-native';

const isTextField = (target: unknown) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** Props for a text field's container, so that pressing a button inside it doesn't blur the field. */
export const keepsFocus = {
  onMouseDown: (event: { target: unknown; currentTarget: Element; preventDefault(): void }) => {
    const hasFocus = event.currentTarget.contains(document.activeElement);
    if (hasFocus && !isTextField(event.target)) event.preventDefault();
  },
} as object;

/** Props for a field's drop-down, so that a press in it doesn't blur the field. */
export const neverTakesFocus = { onMouseDown: (event: Event) => event.preventDefault() } as object;

/** Whether the caret is behind the whole text after an edit. */
export function isCaretAtEnd({ target }: TextInputChangeEvent) {
  const { selectionEnd, value } = target as unknown as HTMLInputElement;
  return selectionEnd === value.length;
}
