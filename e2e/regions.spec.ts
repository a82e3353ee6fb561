import { expect, test, texts } from './driver';
import { inspect, watchReads } from './inspect';
import { open, routesOf } from './routes';

// The two families of lookups hold the same places in the local service, so only the requests tell them apart.
const GENERAL = ['getcountry', 'getstate', 'getcity'];
const SHIPPING = ['shippingcountry', 'state', 'shippingcity'];

const FAMILIES = {
  EDIT_STORE_SCREEN: GENERAL,
  SUPPLIER_FORM_SCREEN: GENERAL,
  CHANGE_SHIPPING_DESTINATION_SCREEN: GENERAL,
  ONLINE_ORDERS_SCREEN: SHIPPING,
};

test('an address form asks only its own family of region lookups', async ({ app, service }) => {
  await app.page.addInitScript(watchReads);
  await app.openAs('owner');
  const routes = await routesOf(app, 'kopi-senja');
  const asked = (family: string[]) =>
    service.requests().filter(({ path }) => family.includes(path.split('/').at(-1)!));

  for (const [name, family] of Object.entries(FAMILIES)) {
    await test.step(name, async () => {
      service.forget();
      await open(
        app,
        routes.find((route) => route.name === name)!,
      );
      await expect.poll(() => asked(family)).not.toEqual([]);
      await app.page.evaluate(inspect, [name, texts.save] as const);
      expect(asked(family === GENERAL ? SHIPPING : GENERAL)).toEqual([]);
    });
  }
});
