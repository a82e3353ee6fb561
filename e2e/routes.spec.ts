import { expect, phone, tablet, test, type App } from './driver';
import { FRANCHISE_STORES, open, routesOf, type Route } from './routes';
import { openedFirst, storeFor } from './samples';

/** The routes of each screen size are sharded over this many parallel tests. */
const SHARES = 6;

/** Text that a user should never see: an untranslated key, or a value such as "undefined" or "NaN". */
const SLIPS =
  /^(mod[A-Z]\w*\.\w+|[a-z]+(_[a-z0-9]+)+|[a-z]+([A-Z][a-z0-9]*)+)$|\b(undefined|null|NaN|Invalid Date)\b|\[object/;

async function faultsOf(app: App, { name }: Route) {
  const screen = app.screen(name).last();
  const read = async () => (await screen.innerText()).split('\n').filter((text) => text.trim());
  const pictures = screen.locator('img, svg, input, textarea, iframe, video');
  try {
    await expect(screen).toBeVisible();
    await expect(screen.getByRole('progressbar')).toHaveCount(0);
    // The mailbox has no content yet.
    if (name !== 'MAILS_SCREEN')
      await expect
        .poll(async () => (await read()).length + (await pictures.count()), { message: 'nothing to see' })
        .toBeGreaterThan(0);
  } catch (error) {
    return [String(error).split('\n')[0]!];
  }
  return (await read()).filter((text) => SLIPS.test(text)).map((text) => `says "${text}"`);
}

async function lookAt(app: App, size: string, routes: Route[]) {
  const faults: string[] = [];
  for (const route of openedFirst.filter((first) => storeFor(first) === storeFor(routes[0]!))) {
    await open(app, route);
    await faultsOf(app, route);
  }
  for (const route of routes) {
    await open(app, route);
    const found = [...(await faultsOf(app, route)), ...app.errors.splice(0)];
    faults.push(...found.map((fault) => `${route.navigator} ${route.name}: ${fault}`));
    if (!process.env.PICTURES) continue;
    const owner = route.isFranchisor ? 'FRANCHISOR' : route.navigator;
    await app.page.screenshot({
      path: `test-results/screens/${size}/${owner}.${route.name}.png`,
      animations: 'disabled',
    });
  }
  expect(faults).toEqual([]);
}

for (const [size, settings, language] of [
  ['phone', phone, 'en'],
  ['tablet', tablet, 'id'],
] as const) {
  test.describe(size, () => {
    test.use(settings);
    test.setTimeout(300_000);

    for (let share = 0; share < SHARES; share++) {
      test(`every route opens, share ${share + 1}`, async ({ app }) => {
        await app.openAs('owner', 'kopi-senja', language);
        const routes = await routesOf(app, 'kopi-senja');
        await lookAt(
          app,
          size,
          routes.filter((_, index) => index % SHARES === share),
        );
      });
    }

    test('every route of a franchise opens', async ({ app }) => {
      for (const store of FRANCHISE_STORES) {
        await app.openAs('owner', store, language);
        await lookAt(app, size, await routesOf(app, store));
      }
    });
  });
}
