import { screen, within } from '@testing-library/react-native';
import { language } from '@/languages';
import { PASSWORD } from '../local-service/seed/users';
import { launch, press, routeView, service, typeInto } from './support';

const on = (route: string) => within(routeView(route)!);
const button = (name: string) => screen.getAllByRole('button', { name }).at(-1)!;
const suggestion = (name: RegExp) => screen.getAllByRole('menuitem', { name })[0]!;
// The drawer reveals itself through animated props, which do not reach the test renderer's tree.
const menuEntry = (id: string) => screen.getByTestId(id, { includeHiddenElements: true });

test('an owner signs in, opens a store, and saves a sales order with a product', async () => {
  await launch();
  await typeInto(screen.getByLabelText(language.email), 'owner@zemtak.test');
  await typeInto(screen.getByLabelText(language.password), PASSWORD);
  await press(button(language.signin));
  await press(on('SELECT_STORE_SCREEN').getByText('Kopi Senja'));
  await press(button(language.get_in_store));

  await press(screen.getByTestId('menu'));
  await press(menuEntry('transaction'));
  await press(menuEntry('SALES_SCREEN'));
  await press(on('SALES_SCREEN').getAllByTestId(/^(newOrder|add)$/)[0]!);
  await typeInto(on('FORM_ORDER_SCREEN').getByLabelText(language.customer), 'Hartono');
  await press(suggestion(/Hartono/));
  await press(button(language.save));

  await press(on('DETAIL_ORDER_SCREEN').getByText(language.product));
  await typeInto(screen.getByPlaceholderText(language.selectProduct), 'Americano House');
  await press(suggestion(/Americano House Blend/));
  await press(button(language.save));

  expect(service.db.rows('order', service.db.get('store', 101)).at(-1)).toMatchObject({
    customer_name: expect.stringContaining('Hartono'),
    orderitems: [{ product_id: 8, qty: 1 }],
  });
  expect(on('DETAIL_ORDER_SCREEN').getByText(/Americano House Blend/)).toBeVisible();
});
