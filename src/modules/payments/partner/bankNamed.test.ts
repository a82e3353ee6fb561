import { bankNamed } from './bankNamed';

const banks = ['Bank Central Asia', 'Bank Jago - Syariah', 'Bank Jago'].map((name, id) => ({ id, name }));

test.each([
  ['bank jago', 2],
  ['Bank Jago – Syariah', 1],
  ['asia', 0],
  ['jago', undefined],
  ['Bank Lain', undefined],
  ['', undefined],
  [null, undefined],
])('an account at %j is at bank %j', (stored, id) => expect(bankNamed(banks, stored)?.id).toBe(id));
