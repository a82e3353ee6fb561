import { useEffect, useEffectEvent } from 'react';
import { onBackKey } from '@/platform/backKey';

/** Intercepts the back button while active; the most recently activated handler wins. */
export function useBackHandler(isActive: boolean, onBack?: () => void) {
  const back = useEffectEvent(() => {
    onBack?.();
    return true;
  });
  useEffect(() => (isActive ? onBackKey(() => back()) : undefined), [isActive]);
}
