import { modeText, newTransferCode, paymentMarks } from './payment';

test('a transfer is labelled with its bank account', () => {
  const account = { bt_bank_name: 'Mandiri', bt_account_no: '124' };
  expect(modeText({ id: 1, name: 'Toko', payment_type_id: 'BT', ...account })).toBe('Toko (Mandiri - 124)');
  expect(modeText({ id: 1, name: 'Toko', payment_type_id: 'BT', bt_bank_name: 'BCA' })).toBe('Toko (BCA)');
  expect(modeText({ id: 2, name: '', payment_type: 'Tunai', payment_type_id: 'CS' })).toBe('Tunai');
});

test.each([
  ['CT', 1, '2'],
  ['CT', '0.00', '0'],
  ['CS', 1, '0'],
])('an order of type %s with %s to pay', (payment_type_id, credit_outstanding_amount, payment_seq) =>
  expect(paymentMarks({ payment_type_id, credit_outstanding_amount }, {}, 7)).toEqual({
    payment_seq,
    unique_payment_code: 0,
  }),
);

test('a transfer gets an identifying code', () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.9999);
  expect(paymentMarks({}, { payment_type_id: 'BT' }, newTransferCode()).unique_payment_code).toBe(998);
});
