import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { useStack } from '@/components/SharedComponents';

/** Sets the header's right side, and renders it again when `key` changes. */
export function useHeaderRight(renderRight: () => ReactNode, key?: unknown) {
  const { setParams } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const draw = useEffectEvent(() => setParams({ renderRight }));
  useEffect(() => draw(), [key]);
}
