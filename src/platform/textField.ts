import type { TextInput } from 'react-native';

/** Spread over the box around a text field, so that a press on a button beside the text leaves the focus there. */
export const keepsFocus = {};

/** Spread over a field's drop-down list, so that a press in it doesn't blur the field. */
export const neverTakesFocus = {};

/** Where a change has left the caret: as far from the end as before it. */
export const charactersBehindCaret = (_field: TextInput | null, _text: string, before: number) => before;

export const placeCaret = (field: TextInput | null, at: number) => field?.setSelection(at, at);
