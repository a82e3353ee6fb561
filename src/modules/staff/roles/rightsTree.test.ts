import { changesOf, findModules, rowsOf, tickAll, tickRight, type EditedNode } from './rightsTree';

const NAMES = ['index', 'show', 'store', 'update', 'destroy'];

/** `rights` has five characters: 1 granted, 0 denied, L granted and locked, H hidden. */
const node = (id_key: string, name: string, rights: string, ...child: EditedNode[]): EditedNode => ({
  id_key,
  key: name.toLowerCase(),
  name,
  have_child: child.length ? 1 : 0,
  child,
  accesses: [...rights].map((sign, place) => ({
    name: NAMES[place]!,
    can_access: sign === '1' || sign === 'L' ? 1 : 0,
    lock: sign === 'L' ? 1 : 0,
    is_hidden: sign === 'H' ? 1 : 0,
  })),
});

const tree = [
  node('1', 'Dashboard', '1000H'),
  node(
    '2',
    'Sales',
    '10000',
    node('2-1', 'Orders', 'L0000'),
    node('2-2', 'Returns', '00000', node('2-2-1', 'Refunds', '10000', node('2-2-1-1', 'Notes', '00000'))),
  ),
];

it('sends the changed features with all their granted rights', () => {
  const ticked = tickRight(tickRight(tree, '2-1', 'update', true), '1', 'index', false);
  expect(changesOf(tree, ticked)).toEqual([
    { id_key: '1', key: 'dashboard', access: '' },
    { id_key: '2-1', key: 'orders', access: 'index,update' },
  ]);
  expect(changesOf(tree, tickRight(ticked, '1', 'index', true))).toHaveLength(1);
  expect(changesOf(tree, tree)).toEqual([]);
});

it('ticks a whole branch, except locked rights, hidden rights and parent nodes', () => {
  expect(changesOf(tree, tickAll(tree, '2', false))).toEqual([]);
  expect(changesOf(tree, tickAll(tree, '2', true)).map(({ key }) => key)).toEqual(['orders', 'notes']);
  expect(changesOf(tree, tickAll(tree, '1', true))).toEqual([
    { id_key: '1', key: 'dashboard', access: 'index,show,store,update' },
  ]);
});

it('finds whole modules by the name of anything in them', () => {
  expect(findModules(tree, 'NOTE')).toEqual([tree[1]]);
  expect(findModules(tree, 'nothing')).toEqual([]);
});

it('renders four levels, and a feature row for a module without children', () => {
  expect(rowsOf(tree).map(({ kind, node: { name } }) => `${kind} ${name}`)).toEqual([
    'module Dashboard',
    'feature Dashboard',
    'module Sales',
    'feature Orders',
    'group Returns',
    'group Refunds',
    'feature Notes',
  ]);
});
