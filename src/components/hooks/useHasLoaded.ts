import { useState } from 'react';

/**
 * Whether all that stands above has come, or failed: what came later would push away what is below it, under the
 * finger. Once true, it stays so: a retry above hides nothing that is in use.
 */
export function useHaveCome(above: readonly { phase: string }[]) {
  const isNow = above.every(({ phase }) => phase !== 'loading');
  const [haveCome, setCome] = useState(isNow);
  if (isNow && !haveCome) setCome(true);
  return isNow || haveCome;
}
