import { toDate } from '../local-service/engine/dates';
import { report } from '../local-service/files/pdf';
import { expect, phone, test, texts } from './driver';

test.use(phone);

test('a franchisor publishes pictures and documents, and its outlets read them', async ({
  app,
  page,
  service,
}) => {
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
  const respond = await app.hold(/marketing-materials\/\d+/);
  const sent = page.waitForRequest(/marketing-materials\/\d+/);
  await save(edited).click();
  await sent;
  await service.fail(`GET .*${materials}`, { times: 1 });
  respond();
  await expect(list.getByTestId('reload-failed')).toBeVisible();
  await list.getByRole('button', { name: texts.tryAgain }).click();
  await expect(list.getByText('1 image').first()).toBeVisible();
  const { body } = service.requests().findLast(({ path }) => path.includes(`${materials}/`))!;
  expect(body).toMatchObject({
    _method: 'PATCH',
    'media[0][status_update]': '0',
    'media[1][status_update]': '1',
  });

  await test.step('a document for the staff is at most two million bytes', async () => {
    await app.navigate('DASHBOARD_NAVIGATOR', { screen: 'MATERIAL_TRAINING_SCREEN' });
    await app.navigate('FRANCHISE_MATERIAL_TRAINING_NAVIGATOR', {
      screen: 'ADD_FILE_MATERIAL_TRAINING_SCREEN',
    });
    const form = app.screen('ADD_FILE_MATERIAL_TRAINING_SCREEN');
    const pickPdf = async (buffer: Buffer) => {
      const chooser = page.waitForEvent('filechooser');
      await form.getByTestId('filePdf').click();
      await (await chooser).setFiles({ name: 'kasir.pdf', mimeType: 'application/pdf', buffer });
    };
    await form.getByLabel(texts.titleFile).fill('Panduan Kasir');
    await pickPdf(Buffer.alloc(2_000_001));
    await expect(app.toast()).toContainText(texts.modGlobal.fileToLarg);
    await expect(save(form)).toBeDisabled();
    await pickPdf(Buffer.from(report({ title: 'Panduan Kasir', columns: ['Langkah'], rows: [[1]] })));
    await save(form).click();
    await expect(app.screen('MATERIAL_TRAINING_SCREEN').getByText('Panduan Kasir')).toBeVisible();
  });

  await app.openAs('owner', 'roti-makmur-tebet');
  await app.navigate('DASHBOARD_NAVIGATOR', { screen: 'FRANCHISE_SCREEN' });
  await page.getByRole('button', { name: texts.exploreNow }).click();
  await page.getByTestId('previous_period').click();
  const end_date = toDate(new Date(new Date().setDate(0)));
  await service.expectRequest('GET', '/franchise/outletfranchisee/id', { end_date });
  await page.getByRole('tab', { name: texts.materialMarketing }).click();
  await page.getByText('Roti & Kopi 50%').click();
  await expect(app.screen('FRANCHISE_DETAIL_MATERIAL_MARKETING_SCREEN').getByTestId('photo')).toHaveCount(1);

  await app.back();
  await page.getByRole('tab', { name: texts.materialTraining }).click();
  await page.getByText('Panduan Kasir').click();
  const preview = app.screen('FRANCHISE_PREVIEW_MEDIA_SCREEN');
  await expect(preview.getByTitle('PDF')).toBeVisible();
  // A browser without a PDF viewer downloads the frame's content.
  const saving = page.waitForEvent('download', (file) => /^file_\d{12}\.pdf$/.test(file.suggestedFilename()));
  await preview.getByRole('button', { name: texts.download }).click();
  await saving;
});
