import { expect, test, texts, type App } from './driver';

const { application, modDigitalPay, modGlobal, modProfile } = texts;

async function takePhoto({ page }: App, title: string) {
  await page.getByRole('button', { name: title }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText(texts.select_library).click();
  await (await chooser).setFiles('src/assets/app/icon.png');
}

test('a store applies for QRIS with a photo, an account and its outlets', async ({ app, page, service }) => {
  await app.openAs('owner', 'kopi-senja-bandung');
  await app.navigate('DASHBOARD_NAVIGATOR', { screen: 'DIGITAL_PAYMENT_SCREEN' });
  await page.getByRole('button', { name: modDigitalPay.activateQris }).click();
  const form = app.screen('QRIS_SUBMISSION_FORM_SCREEN');
  const next = form.getByRole('button', { name: modGlobal.next });

  await next.click();
  await expect(app.toast()).toContainText(modDigitalPay.completeFormContinue);
  await takePhoto(app, modProfile.ktpPhoto);
  await service.expectRequest('POST', '/activation/service/upload');
  await form.getByLabel(texts.phoneNumber).fill('+628123456789');
  await form.getByRole('button', { name: modGlobal.bankName }).click();
  await page.getByText('Bank Mandiri', { exact: true }).click();
  await form.getByLabel(modGlobal.branch).fill('Dago');
  await form.getByLabel(modGlobal.accName).fill('Dewi Lestari');
  await form.getByLabel(modGlobal.accNumber).fill('1310098765432');
  await next.click();

  await form.getByRole('button', { name: 'Kopi Senja Bandung' }).click();
  await next.click();
  await expect(form.getByText(`3. ${application.summaryStep}`)).toBeVisible();
  await next.click();

  const terms = page.getByRole('dialog');
  const agree = terms.getByRole('button', { name: modGlobal.agree });
  await expect(agree).toBeDisabled();
  await terms.getByText(/lend it out/).scrollIntoViewIfNeeded();
  await agree.click();
  const { body } = await service.expectRequest('POST', '/zemtakqris-submission');
  expect(body).toMatchObject({
    store_id: 102,
    bank_branch_name: 'Dago',
    bank_account_number: '1310098765432',
    branchs: [{ store_id: 102 }],
    documents: { thumbnail_ktp: expect.stringContaining('http') },
  });
  const status = app.screen('DIGITAL_PAYMENT_SCREEN');
  await expect(status.getByRole('button', { name: 'QRIS' }).first()).toBeVisible();
  await expect(status.getByText(modDigitalPay.letsRegisQris)).toHaveCount(0);
});
