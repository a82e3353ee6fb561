import { TextStyles } from '@/theme';

/** Spread over an `Input` for an error that must show while it is focused, when `errMsg` is hidden. */
export const liveError = (text?: string) =>
  text ? { errMsg: true, desc: text, descStyle: TextStyles.regularTinyRed } : undefined;
