import type { Page } from '@playwright/test';
import { expect, phone, tablet, test, texts, type App } from './driver';
import { drag } from './gestures';

async function openKit(app: App) {
  await app.openAs('owner');
  await app.page.evaluate(() => (globalThis as any).zemtak.NavigationService.navigate('KIT_SCREEN'));
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first().click();

/** The controls without an accessible name. */
async function nameless(app: App) {
  const tree = await app.screen('KIT_SCREEN').ariaSnapshot();
  return tree
    .split('\n')
    .filter((line) => /- (button|checkbox|switch|textbox|radio|tab)($|:| \[)/.test(line));
}

for (const [size, device] of Object.entries({ phone, tablet })) {
  test.describe(size, () => {
    test.use(device);

    test('the parts of the kit keep their rules', async ({ app, page }) => {
      await openKit(app);
      const dialog = page.getByRole('dialog');

      await test.step('a field enforces its bounds, and its caller gets a number', async () => {
        const field = page.getByLabel('Jumlah, 5 sampai 100');
        await field.fill('250');
        await expect(field).toHaveValue('100');
        // The kit page prints the value as JSON, so a string would have quotes.
        await expect(page.getByText('100', { exact: true })).toBeVisible();
      });

      await test.step('a period steps by month', async () => {
        await page.getByRole('button', { name: /^01\/03\/2026/ }).click();
        await press(page, texts.lastMonth);
        await press(page, texts.apply);
        await expect(dialog).toHaveCount(0);
        await page.getByTestId('previous_period').click();
        const now = new Date();
        const day = (month: number, date: number) =>
          new Date(now.getFullYear(), now.getMonth() + month, date).toLocaleDateString('en-GB');
        await expect(page.getByText(`${day(-2, 1)} - ${day(-1, 0)}`)).toBeVisible();
        expect(await nameless(app)).toEqual([]);
      });

      await test.step('a sheet keeps its choice', async () => {
        await press(page, 'Dialogs');
        for (const sort_type of ['asc', 'desc']) {
          await press(page, 'ModalFilter');
          await dialog.getByText(texts.customer).click();
          await press(page, texts.apply);
          await expect(page.getByTestId('told')).toHaveText(
            JSON.stringify([true, { sortType: { sort_column: 'customer_name', sort_type } }]),
          );
          await expect(dialog).toHaveCount(0);
        }
      });

      await test.step('a dragged row reports its new position, and can be reverted', async () => {
        await press(page, 'Views');
        await app.button('sorted_ids').scrollIntoViewIfNeeded();
        await expect(page.getByText('Makanan')).toBeVisible();
        await app.button('sorted_ids').evaluate((button) => button.scrollIntoView({ block: 'end' }));
        await drag(page.getByText('Makanan'), page.getByText('Minuman', { exact: true }));
        await app.button('sorted_ids').click();
        const parts = ['{"id":"B"}', '{"id":"A","children":[{"id":"a1"},{"id":"a2"},{"id":"b1"}]}'];
        await expect(page.getByText(`[${parts}]`)).toBeVisible();
        await press(page, 'reset');
        await expect(app.button('sorted_ids')).toBeDisabled();
        expect(await nameless(app)).toEqual([]);
      });

      await test.step('all others show without an error, each control with a name', async () => {
        for (const [section, last] of Object.entries({
          Forms: 'HtmlEditor, HtmlText',
          Records: 'Documents',
        })) {
          await press(page, section);
          await expect(page.getByText(last)).toBeVisible();
          expect(await nameless(app)).toEqual([]);
        }
        await press(page, 'Screens');
        for (const name of await app
          .button('ListScreen')
          .locator('..')
          .getByRole('button')
          .allTextContents()) {
          await press(page, name);
          if (name === 'CopyFromStore') await dialog.getByTestId('back').click();
          await expect(page.getByTestId('shown').locator('div').first()).toBeVisible();
        }
      });
    });
  });
}
