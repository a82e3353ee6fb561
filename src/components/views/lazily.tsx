import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

/**
 * A component that loads when it is first drawn, with something in its place until then. React's own `lazy` would hold
 * it back for a while once something else is on show.
 */
export function lazily<Props extends object>(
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
