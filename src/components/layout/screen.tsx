import type { ComponentType } from 'react';
import { lazyComponent } from './lazyComponent';
import { Loading } from '../feedback/Loading';

/** A lazily loaded screen. It gets its params from its route, not as props. */
export type Screen = ComponentType & { load: () => Promise<ComponentType> };

/** Creates a lazy screen from a dynamic import and the name of its export. */
export const screen = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): Screen =>
  lazyComponent(
    async () => (await load())[name],
    () => <Loading />,
  );
