import { NavigatorRegistry } from './NavigatorRegistry';
import { rootScreens } from './routes/root';
import type { Route } from './table';

type Table = Record<string, Route>;

type FoundRoute = {
  /** The navigator's name in the root stack; for a root screen, the same as `name`. */
  navigator: string;
  name: string;
  /** The parent route, if this one is in a nested stack. */
  within?: string;
  /** Only a franchisor's store has it. */
  isFranchisor?: boolean;
};

const routesOf = (table: Table, place: Omit<FoundRoute, 'name'>): FoundRoute[] =>
  Object.entries(table).flatMap(([name, { screen }]) =>
    'table' in screen ? routesOf(screen.table, { ...place, within: name }) : { ...place, name },
  );

const DASHBOARD_ALIASES = ['FRANCHISE_NAVIGATOR', 'FOODCOURT_NAVIGATOR'];

export async function allRoutes(): Promise<FoundRoute[]> {
  const { DashboardFranchisorNavigator } = await import('./routes/dashboardFranchisor');
  const navigators = Object.entries(NavigatorRegistry).filter(([name]) => !DASHBOARD_ALIASES.includes(name));
  const found = navigators.map(async ([navigator, { load }]) => {
    const { table } = (await load()) as unknown as { table: Table };
    return routesOf(table, { navigator });
  });
  return [
    ...Object.keys(rootScreens).map((name) => ({ navigator: name, name })),
    ...(await Promise.all(found)).flat(),
    ...routesOf(DashboardFranchisorNavigator.table, { navigator: 'DASHBOARD_NAVIGATOR', isFranchisor: true }),
  ];
}
