import { addOnChoices } from './menuItems';

const [a, b, c] = [{ id: 1 }, { id: 2 }, { id: 3 }] as const;
const deleted = { id: 4, deleted: 1 } as const;

it.each([
  ['another choice', [a, b], [b, c], ['2:1', '1:0', '3:1']],
  ['none left', [a, b], [], ['1:0', '2:0']],
  ['none before and none now', [], [], undefined],
  ['one that was deleted', [a, deleted], [a], ['1:1']],
])('builds the add-on changes: %s', (_case, before, now, said) => {
  expect(addOnChoices(before, now)?.map(({ id, is_hide }) => `${id}:${is_hide}`)).toEqual(said);
});
