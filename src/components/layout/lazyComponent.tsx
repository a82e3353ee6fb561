import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

/**
 * Loads a component on first render and shows `waiting` until then. `React.lazy` would delay it, since React
 * throttles revealing content after a Suspense fallback.
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  waiting?: (props: Props) => ReactNode,
) {
  let loaded: ComponentType<Props> | undefined;
  const loadIt = async () => (loaded ??= await load());

  function Lazy(props: Props) {
    const [Shown, setShown] = useState(() => loaded);
    const [error, setError] = useState<unknown>();
    useEffect(() => {
      if (!Shown) loadIt().then((found) => setShown(() => found), setError);
    }, [Shown]);
    if (error) throw error;
    return Shown ? <Shown {...props} /> : waiting?.(props);
  }
  return Object.assign(Lazy, { load: loadIt });
}
