import { isSame, listOver } from './merge';

test('a typed value is the stored one if only its form differs', () => {
  expect(isSame('2500.00', 2500)).toBe(true);
  expect(isSame({ price: '1.50', tags: ['a'] }, { price: 1.5, tags: ['a'] })).toBe(true);
  expect([isSame('', 0), isSame(null, ''), isSame('a', 'b'), isSame([1], [1, 2])]).toEqual([
    false,
    false,
    false,
    false,
  ]);
});

test.each([
  // before, after, what a colleague has made of it, both together
  ['a b', 'a b c', 'a b', 'a b c'],
  ['a b', 'a c b', 'a b x', 'a c b x'],
  ['a b c', 'a c', 'x a b c', 'x a c'],
  ['a b', 'a b c', 'b', 'b c'],
  ['a b', 'a b c', 'a b c', 'a b c'],
  ['a a b', 'a b', 'a a b x', 'a b x'],
  ['a b c d', 'd a b c', 'a x b c d', 'd a x b c'],
  ['a b c d', 'b a c d', 'a b d', 'b a d'],
  ['a b c', 'c b a', 'a b c', 'c b a'],
  ['a b c', 'b c a', 'c a b x', 'c a b x'],
])('%s changed to %s, over %s, gives %s', (before, after, latest, expected) => {
  const rows = (text: string) => text.split(' ');
  expect(listOver(rows(latest), rows(before), rows(after)).join(' ')).toBe(expected);
  const records = (text: string) =>
    rows(text).map((name, index) => ({
      id: `${name}${index && rows(text)[index - 1] === name ? 2 : ''}`,
      name,
    }));
  expect(
    listOver(records(latest), records(before), records(after))
      .map(({ name }) => name)
      .join(' '),
  ).toBe(expected);
});

test('records are told apart by their id, and new ones by what they hold', () => {
  const [tea, milk] = [
    { id: 1, name: 'Tea', qty: 1 },
    { id: 2, name: 'Milk', qty: 1 },
  ];
  const sugar = { name: 'Sugar', qty: 3 };
  const stored = [
    { ...tea, name: 'Green tea' },
    { ...milk, qty: 5 },
    { id: 9, ...sugar },
  ];
  expect(listOver(stored, [tea, milk], [tea, { ...milk, qty: 2 }, sugar])).toEqual([
    stored[0],
    { ...milk, qty: 2 },
    stored[2],
  ]);
});

test('opening hours that two people have changed are not doubled', () => {
  const hours = (from: number, to: number) => ({ from, to });
  const lunch = hours(12, 14);
  expect(
    listOver([hours(9, 18), lunch, hours(20, 22)], [hours(9, 17), lunch], [hours(8, 17), lunch]),
  ).toEqual([hours(8, 17), lunch, hours(20, 22)]);
  expect(listOver([hours(9, 18), lunch], [hours(9, 17), lunch], [lunch])).toEqual([hours(9, 18), lunch]);
});
