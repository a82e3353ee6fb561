/** Spread over a control that answers to more keys than a press; true from `onKey` says that it has used the key. */
export const keys = (_onKey: (key: string) => boolean): object => ({});
