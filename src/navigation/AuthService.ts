import { REFRESH_TOKEN_ACTION } from '@/actions/session';
import { secure } from '@/platform/secure';

/** Refreshes the stored session; resolves to whether a store is selected afterwards. */
export async function checkAuth() {
  const remembered = await secure.get('refresh_token');
  console.log('[CHECK AUTH] ...');
  return remembered ? REFRESH_TOKEN_ACTION() : false;
}
