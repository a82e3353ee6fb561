import { isCalled, newContact } from './contact';

const sari = { name: 'Sari Dewi', email: 'sari@example.com', phone: '0812 3456 7890' };

test.each([
  [' sari dewi ', 'name', 'sari dewi', true],
  ['Sari', 'name', 'Sari', false],
  ['SARI@example.com', 'email', 'SARI@example.com', true],
  ['+62 812-3456-7890', 'phone', '+6281234567890', true],
  ['081234567890', 'phone', '+6281234567890', true],
  ['08123456', 'phone', '+628123456', false],
  ['Toko 88', 'name', 'Toko 88', false],
])('%p is a %s', (typed, field, value, isSari) => {
  expect(newContact(typed)).toEqual({ isNew: true, typed: '', [field]: value });
  expect(isCalled(sari, typed)).toBe(isSari);
});
