import { REFRESH_TOKEN_ACTION } from '@/actions/session';
import { secure } from '@/platform/secure';

/** Renews the saved session, if there is one; resolves to what `REFRESH_TOKEN_ACTION` does. */
export async function checkAuth() {
  const remembered = await secure.get('refresh_token');
  console.log('[CHECK AUTH] ...');
  return remembered ? REFRESH_TOKEN_ACTION() : false;
}
