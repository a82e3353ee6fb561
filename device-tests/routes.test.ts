import { allRoutes } from '@/navigation/allRoutes';
import { openedFirst, storeFor } from '../e2e/samples';
import { launchSignedIn, nativeViews, openRoute, routeView, takeProblems, type Route } from './support';

/** `ROUTES=ORDER npx jest device-tests/routes` opens only the routes whose names match. */
const wanted = new RegExp(process.env.ROUTES ?? '');

/** With a cold cache, some 400 screens are transpiled during the run, while the builds use the CPU too. */
const TIMEOUT = 30 * 60_000;

async function problemsOf(route: Route) {
  try {
    await openRoute(route);
  } catch (error) {
    return [String((error as Error).stack)];
  }
  const view = routeView(route.name);
  if (!view) return ['did not open'];
  return nativeViews(view).some(({ props }) => props.role === 'progressbar') ? ['is still loading'] : [];
}

test.each(['kopi-senja', 'roti-makmur-pusat', 'roti-makmur-tebet'])(
  'every route of %s opens',
  async (store) => {
    await launchSignedIn(store);
    const routes = [...openedFirst, ...(await allRoutes()).filter(({ name }) => wanted.test(name))];
    const problems: string[] = [];
    for (const route of routes.filter((route) => storeFor(route) === store)) {
      const found = [...(await problemsOf(route)), ...takeProblems()];
      // Recorded calls would keep every closed screen in memory.
      jest.clearAllMocks();
      problems.push(...found.map((problem) => `${route.navigator} ${route.name}: ${problem}`));
    }
    expect(problems).toEqual([]);
  },
  TIMEOUT,
);
