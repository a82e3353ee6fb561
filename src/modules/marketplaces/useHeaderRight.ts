import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { useStack } from '@/components/SharedComponents';

/** Puts something on the right side of the header, and draws it anew for another `key`. */
export function useHeaderRight(renderRight: () => ReactNode, key?: unknown) {
  const { setParams } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const draw = useEffectEvent(() => setParams({ renderRight }));
  useEffect(() => draw(), [key]);
}
