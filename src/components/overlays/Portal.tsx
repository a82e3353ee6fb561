import { use, useId, useLayoutEffect, useState, type ReactNode } from 'react';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { portalContexts } from './portalContexts';
import { SetPortals } from './PortalHost';

type Props = {
  /** Hides everything below from screen readers. */
  isModal?: boolean;
  children: ReactNode;
};

/**
 * Renders its children in the `PortalHost`, over the whole window, or in place without a host. They are out of
 * sight while another screen covers the caller's. They update one commit after the caller, before paint. So their
 * refs are not yet set in the caller's effects, and a text input must keep its text in local state, as the kit's
 * inputs do.
 */
export function Portal({ isModal = false, children }: Props) {
  const id = useId();
  const setPortals = use(SetPortals);
  const isAway = !useIsScreenFocused();
  // Snapshot: a context registered by a lazily loaded screen would deepen the tree and remount the content.
  const [contexts] = useState(() => [...portalContexts]);
  const [failure, setFailure] = useState<{ error: unknown }>();

  let content = children;
  for (const Context of contexts) content = <Context value={use(Context)}>{content}</Context>;

  useLayoutEffect(() => {
    const entry = { id, content, isModal, isAway, onError: (error: unknown) => setFailure({ error }) };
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

  // Rethrown here so that it reaches the error boundary of the caller's screen.
  if (failure) throw failure.error;
  return setPortals ? null : children;
}
