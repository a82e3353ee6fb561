import type { TextInput } from 'react-native';

/** Props for a text field's container, so that pressing a button inside it doesn't blur the field. */
export const keepsFocus = {};

/** Props for a field's drop-down, so that a press in it doesn't blur the field. */
export const neverTakesFocus = {};

/** Characters after the caret following an edit; on devices assumed to be unchanged. */
export const charactersAfterCaret = (_field: TextInput | null, _text: string, before: number) => before;

export const placeCaret = (field: TextInput | null, at: number) => field?.setSelection(at, at);
