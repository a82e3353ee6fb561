import { ownerOf } from './application';

test("an application takes the first of the store's e-mail addresses", () => {
  expect(ownerOf(undefined, { email: 'one@shop.test, two@shop.test' }).email).toBe('one@shop.test');
  expect(ownerOf(undefined, { email: null }).email).toBe('');
});
