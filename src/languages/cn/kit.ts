import type { kit as Source } from '../en/kit';

export const kit: typeof Source = {
  tryAgain: '重试',
  loadFailed: '加载失败。',
  reloadFailed: '刷新失败，内容可能已过期。',
  savedAfterAll: '其实已经保存成功。',
  sessionEnded: '登录已过期，请重新登录。',
  noRights: '您的角色无法打开此页面。店主可以更改权限。',
  countOf: '/',
};
