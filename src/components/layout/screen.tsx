import type { ComponentType } from 'react';
import { lazily } from '../views/lazily';
import { Loading } from '../views/Loading';

/** A screen that loads when it is first opened. Its params come from its route, not from its props. */
export type Screen = ComponentType & { load: () => Promise<ComponentType> };

export const screen = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): Screen =>
  lazily(
    async () => (await load())[name],
    () => <Loading />,
  );
