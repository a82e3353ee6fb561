import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStack } from '@/components/SharedComponents';

/** The heading of a record's page follows its name. */
export function useHeading(name?: string) {
  const { title } = (useRoute().params ?? {}) as { title?: string };
  const { setParams } = useStack('PRODUCT_NAVIGATOR');
  const rename = useEffectEvent((next: string) => next !== title && setParams({ title: next }));
  useEffect(() => {
    if (name) rename(name);
  }, [name]);
}
