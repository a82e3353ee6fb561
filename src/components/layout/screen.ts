import { lazy, type ComponentType, type LazyExoticComponent } from 'react';

/** A screen that loads when it is first opened. Its params come from its route, not from its props. */
export type Screen = LazyExoticComponent<ComponentType> & { load: () => Promise<ComponentType> };

export function screen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): Screen {
  const loadIt = async () => (await load())[name];
  return Object.assign(
    lazy(async () => ({ default: await loadIt() })),
    { load: loadIt },
  );
}

/** Stands for a screen that is still to be built. */
export const later = screen(() => import('../views/NotAvailableMenu'), 'NotAvailableMenu');
