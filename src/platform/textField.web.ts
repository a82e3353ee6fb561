import type { TextInput } from 'react-native';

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

const element = (field: TextInput | null) => field as unknown as HTMLInputElement | null;

/** Characters after the caret following an edit. */
export const charactersAfterCaret = (field: TextInput | null, text: string, before: number) =>
  text.length - (element(field)?.selectionEnd ?? text.length - before);

export const placeCaret = (field: TextInput | null, at: number) => element(field)?.setSelectionRange(at, at);
