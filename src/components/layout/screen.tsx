import { useEffect, useState, type ComponentType } from 'react';
import { Loading } from '../views/Loading';

/** A screen that loads when it is first opened. Its params come from its route, not from its props. */
export type Screen = ComponentType & { load: () => Promise<ComponentType> };

export function screen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): Screen {
  let loaded: ComponentType | undefined;
  const loadIt = async () => (loaded = (await load())[name]);

  // React's own `lazy` would hold a screen back for a while once its wait is on show.
  function LoadedScreen() {
    const [Shown, setShown] = useState(() => loaded);
    const [error, setError] = useState<unknown>();
    useEffect(() => {
      if (!Shown) loadIt().then((found) => setShown(() => found), setError);
    }, [Shown]);
    if (error) throw error;
    return Shown ? <Shown /> : <Loading />;
  }
  return Object.assign(LoadedScreen, { load: loadIt });
}

/** Stands for a screen that is still to be built. */
export const later = screen(() => import('../views/NotAvailableMenu'), 'NotAvailableMenu');
