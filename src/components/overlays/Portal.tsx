import { use, useId, useLayoutEffect, useState, type ReactNode } from 'react';
import { portalContexts } from './portalContexts';
import { SetPortals } from './PortalHost';

type Props = {
  /** Hides everything below from screen readers. */
  isModal?: boolean;
  children: ReactNode;
};

/**
 * Draws its children in the `PortalHost`, over the whole window; without a host, in place.
 *
 * They get their props one commit after the caller, before anything is painted. So a ref to one of them is not
 * set yet in the caller's effects, and a text input must keep its own text, as those of the kit do.
 */
export function Portal({ isModal = false, children }: Props) {
  const id = useId();
  const setPortals = use(SetPortals);
  // A context that a screen loaded later adds would change the depth of the tree, and remount the content.
  const [contexts] = useState(() => [...portalContexts]);
  const [failure, setFailure] = useState<{ error: unknown }>();

  let content = children;
  for (const Context of contexts) content = <Context value={use(Context)}>{content}</Context>;

  useLayoutEffect(() => {
    const entry = { id, content, isModal, onError: (error: unknown) => setFailure({ error }) };
    setPortals?.((portals) =>
      portals.some((portal) => portal.id === id)
        ? portals.map((portal) => (portal.id === id ? entry : portal))
        : [...portals, entry],
    );
  });
  useLayoutEffect(
    () => () => setPortals?.((portals) => portals.filter((portal) => portal.id !== id)),
    [id, setPortals],
  );

  // Thrown again here, for the error boundary of the caller's screen.
  if (failure) throw failure.error;
  return setPortals ? null : children;
}
