import { language } from '@/languages';
import { sinceText } from './registration';

const now = new Date(2026, 11, 26, 9, 30);

beforeAll(() => language.setLanguage('en'));

it.each([
  ['2026-12-26 09:29:30', 'Updated just now'],
  ['2026-12-26 09:28:30', 'Updated 1 minute ago'],
  ['2026-12-26 06:00:00', 'Updated 3 hours ago'],
  ['2026-12-24 06:00:00', 'Updated 2 days ago'],
  ['2025-10-20 06:00:00', 'Updated 1 year ago'],
])('a menu sent at %s was %s', (time, text) => {
  expect(sinceText(time, now)).toBe(text);
});
