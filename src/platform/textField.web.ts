import type { TextInput } from 'react-native';

const isTextField = (target: unknown) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** Spread over the box around a text field, so that a press on a button beside the text leaves the focus there. */
export const keepsFocus = {
  onMouseDown: (event: { target: unknown; currentTarget: Element; preventDefault(): void }) => {
    const hasFocus = event.currentTarget.contains(document.activeElement);
    if (hasFocus && !isTextField(event.target)) event.preventDefault();
  },
} as object;

/** Spread over a field's drop-down list, so that a press in it doesn't blur the field. */
export const neverTakesFocus = { onMouseDown: (event: Event) => event.preventDefault() } as object;

const element = (field: TextInput | null) => field as unknown as HTMLInputElement | null;

/** Where a change has left the caret. */
export const charactersBehindCaret = (field: TextInput | null, text: string, before: number) =>
  text.length - (element(field)?.selectionEnd ?? text.length - before);

export const placeCaret = (field: TextInput | null, at: number) => element(field)?.setSelectionRange(at, at);
