import { expect, phone, test, texts } from './driver';

test.use(phone);

test('a franchisor publishes pictures, and its outlets read them', async ({ app, page, service }) => {
  const materials = '/franchise/franchisor/marketing-materials';
  const pick = async (press: () => Promise<void>) => {
    await press();
    const chooser = page.waitForEvent('filechooser');
    await page.getByText(texts.select_library).click();
    await (await chooser).setFiles('src/assets/app/icon.png');
  };

  await app.openAs('owner', 'roti-makmur-pusat');
  await page.getByTestId('menu').click();
  await page.getByRole('button', { name: texts.materialMarketing }).click();
  const list = app.screen('MATERIAL_MARKETING_SCREEN');
  await list.getByTestId('addMaterialMarketing').click();

  const added = app.screen('ADD_MATERIAL_MARKETING_SCREEN');
  const save = (form: typeof added) => form.getByRole('button', { name: texts.save });
  await added.getByLabel(texts.materialTitle).fill('Roti & Kopi 50%');
  await added.getByLabel(texts.contentText).fill('Beli dua');
  await expect(save(added)).toBeDisabled();
  await added.getByLabel(texts.notes).fill('Semua outlet');
  for (const count of [1, 2]) {
    await pick(() => added.getByRole('button', { name: texts.addImage }).click());
    await expect(added.getByTestId('photo')).toHaveCount(count);
  }
  await save(added).click();
  await service.expectRequest('POST', materials, { title: 'Roti & Kopi 50%', notes: 'Semua outlet' });

  await list.getByText('Roti & Kopi 50%').click();
  const edited = app.screen('EDIT_MATERIAL_MARKETING_SCREEN');
  await expect(save(edited)).toBeDisabled();
  await edited.getByTestId('photo').first().click();
  await page.getByRole('dialog').getByRole('button', { name: texts.delete }).click();
  await expect(edited.getByTestId('photo')).toHaveCount(1);
  await save(edited).click();
  await expect(list.getByText(`1 ${texts.media}`).first()).toBeVisible();
  const { body } = service.requests().findLast(({ path }) => path.includes(`${materials}/`))!;
  expect(body).toMatchObject({
    _method: 'PATCH',
    'media[0][status_update]': '0',
    'media[1][status_update]': '1',
  });

  await app.openAs('owner', 'roti-makmur-tebet');
  await app.navigate('DASHBOARD_NAVIGATOR', { screen: 'FRANCHISE_SCREEN' });
  await page.getByRole('button', { name: texts.exploreNow }).click();
  await page.getByRole('tab', { name: texts.materialMarketing }).click();
  await page.getByText('Roti & Kopi 50%').click();
  await expect(app.screen('FRANCHISE_DETAIL_MATERIAL_MARKETING_SCREEN').getByTestId('photo')).toHaveCount(1);
});
