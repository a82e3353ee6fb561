import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Keeps the header's title in step with a record's name. From a tab, it renames the screen around the tabs. */
export function useHeading(name?: string | null) {
  const navigation = useNavigation();
  const params = useRoute().params as { title?: string } | undefined;
  const rename = useEffectEvent((title: string) => {
    if (navigation.getState()?.type === 'tab') navigation.getParent()?.setParams({ title });
    else if (title !== params?.title) navigation.setParams({ title } as never);
  });
  useEffect(() => {
    if (name) rename(name);
  }, [name]);
}
