import { useEffect, useEffectEvent } from 'react';
import { onBackKey } from '@/platform/backKey';

/** Takes the back key while active, ahead of everything that became active earlier. */
export function useBackHandler(isActive: boolean, onBack?: () => void) {
  const back = useEffectEvent(() => {
    onBack?.();
    return true;
  });
  useEffect(() => (isActive ? onBackKey(() => back()) : undefined), [isActive]);
}
