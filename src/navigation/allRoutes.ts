import { NavigatorRegistry } from './NavigatorRegistry';
import { later } from './screen';
import type { Route } from './table';

type Table = Record<string, Route>;

type FoundRoute = {
  navigator: string;
  name: string;
  /** The route whose own stack holds it. */
  within?: string;
  /** Only a franchisor's store has it. */
  isFranchisor?: boolean;
  /** Its screen is still to be built. */
  isOpen: boolean;
};

const routesOf = (table: Table, place: Omit<FoundRoute, 'name' | 'isOpen'>): FoundRoute[] =>
  Object.entries(table).flatMap(([name, { screen }]) =>
    'table' in screen
      ? routesOf(screen.table, { ...place, within: name })
      : { ...place, name, isOpen: screen === later },
  );

/** Every route of every navigator. */
export async function allRoutes(): Promise<FoundRoute[]> {
  const { DashboardFranchisorNavigator } = await import('./routes/dashboardFranchisor');
  const found = Object.entries(NavigatorRegistry).map(async ([navigator, { load }]) => {
    const { table } = (await load()) as unknown as { table: Table };
    return routesOf(table, { navigator });
  });
  const franchisor = routesOf(DashboardFranchisorNavigator.table, {
    navigator: 'DASHBOARD_NAVIGATOR',
    isFranchisor: true,
  });
  return [...(await Promise.all(found)).flat(), ...franchisor];
}
