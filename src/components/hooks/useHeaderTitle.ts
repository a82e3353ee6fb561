import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Syncs the header title with a record's name. In a tab, it sets the parent screen's title. */
export function useHeaderTitle(name?: string | null) {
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
