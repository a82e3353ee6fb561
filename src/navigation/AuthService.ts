import { REFRESH_TOKEN_ACTION } from '@/actions/session';
import { secure } from '@/platform/secure';

/** Renews the session that the device remembers; says whether a store is open afterwards. */
export async function checkAuth() {
  const remembered = await secure.get('refresh_token');
  console.log('[CHECK AUTH] ...');
  return remembered ? REFRESH_TOKEN_ACTION() : false;
}
