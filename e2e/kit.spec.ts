import { expect, test, type App } from './driver';

async function openKit(app: App) {
  await app.openAs('owner');
  await app.page.evaluate(() => (globalThis as any).zemtak.NavigationService.navigate('KIT_SCREEN'));
  await app.page.getByText('Views', { exact: true }).click();
}

test('a dragged row reports its new place, and goes back on request', async ({ app }) => {
  await openKit(app);
  const row = app.page.getByText('Makanan');
  await row.scrollIntoViewIfNeeded();
  const [from, to] = [
    await row.boundingBox(),
    await app.page.getByText('Minuman', { exact: true }).boundingBox(),
  ];
  const { mouse } = app.page;
  await mouse.move(from!.x + 5, from!.y + 5);
  await mouse.down();
  await app.page.waitForTimeout(400);
  await mouse.move(to!.x + 5, to!.y - 10, { steps: 12 });
  await app.page.waitForTimeout(200);
  await mouse.up();
  await app.button('sorted_ids').click();
  const parts = ['{"id":"B"}', '{"id":"A","children":[{"id":"a1"},{"id":"a2"},{"id":"b1"}]}'];
  await expect(app.page.getByText(`[${parts}]`)).toBeVisible();
  await app.button('reset').click();
  await expect(app.button('sorted_ids')).toBeDisabled();
});
