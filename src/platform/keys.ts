/** Props for handling hardware keys on a control. No-op on devices. */
export const keys = (_onKey: (key: string) => boolean): object => ({});
