import { NavigatorRegistry } from './NavigatorRegistry';
import { later } from './screen';
import type { Route } from './table';

type FoundRoute = {
  navigator: string;
  name: string;
  /** Its screen is still to be built. */ isOpen: boolean;
};

/** Every route of every navigator. */
export async function allRoutes(): Promise<FoundRoute[]> {
  const found = Object.entries(NavigatorRegistry).map(async ([navigator, { load }]) => {
    const { table } = (await load()) as unknown as { table: Record<string, Route> };
    return Object.entries(table).map(([name, route]) => ({
      navigator,
      name,
      isOpen: route.screen === later,
    }));
  });
  return (await Promise.all(found)).flat();
}
