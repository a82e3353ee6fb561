import { useEffect, useEffectEvent } from 'react';
import { onBackKey } from '@/platform/backKey';
import { useIsScreenFocused } from './useIsScreenFocused';

/** Intercepts the back button while active on a focused screen; the most recently activated handler wins. */
export function useBackHandler(isActive: boolean, onBack?: () => void) {
  const isListening = useIsScreenFocused() && isActive;
  const back = useEffectEvent(() => {
    onBack?.();
    return true;
  });
  useEffect(() => (isListening ? onBackKey(() => back()) : undefined), [isListening]);
}
