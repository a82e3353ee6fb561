import type { kit as Source } from '../en/kit';

export const kit: typeof Source = {
  tryAgain: '重试',
  loadFailed: '加载失败。',
};
