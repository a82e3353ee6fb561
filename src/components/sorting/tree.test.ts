import type { Id } from '@/state/records';
import { buildParentOptions, flattenTree, moveTreeEntry } from './tree';

const tree = [
  {
    id: 1,
    name: 'A',
    children: [
      { id: 11, name: 'a1' },
      { id: 12, name: 'a2' },
    ],
  },
  { id: 2, name: 'B', children: [] },
  { id: 3, name: 'C', children: [{ id: 31, name: 'c1' }] },
];

const move = (id: Id, parent?: Id | null) =>
  moveTreeEntry(tree, id, parent)
    .map((top) => top.id + (top.children ? `(${top.children.map((child) => child.id).join(' ')})` : ''))
    .join(' ');

test.each([
  ['a top-level entry moved under another', 2, 1, '1(11 12 2) 3(31)'],
  ['a child moved to the top level', '12', null, '1(11) 2 3(31) 12'],
  ['an only child moved to another parent', 31, '2', '1(11 12) 2(31) 3'],
  ['a new entry added under another', 9, 3, '1(11 12) 2 3(31 9)'],
  ['a child whose new parent is gone', 31, 4, '1(11 12) 2 3 31'],
])('%s is placed last', (_what, id, parent, sent) => {
  expect(move(id, parent)).toBe(sent);
});

test('an entry that has got children meanwhile stays where it is', () => {
  expect(move(1, 3)).toBe('1(11 12) 2 3(31)');
});

test('rows follow their parents, and no entry can be its own parent', () => {
  const { tops, all } = flattenTree(tree);
  expect(tops.map(({ id }) => id)).toEqual([1, 2, 3]);
  expect(all.map(({ id, parent }) => [id, parent])).toEqual([
    [1, true],
    [11, false],
    [12, false],
    [2, true],
    [3, true],
    [31, false],
  ]);
  expect(buildParentOptions(tree, '2').map(({ id }) => id)).toEqual([null, 1, 3]);
});
