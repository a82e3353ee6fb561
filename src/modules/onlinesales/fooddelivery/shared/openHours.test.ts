import { placeSlots } from './openHours';

const stored = {
  times: [
    { time_id: 1, fstart_time: '07:00', fend_time: '11:00' },
    { time_id: 2, fstart_time: '11:00', fend_time: '21:00' },
    { time_id: 3, fstart_time: '21:00', fend_time: '23:00' },
  ],
};
const first = { id: 1, start_time: '07:00', end_time: '11:00' };
const last = { start_time: '21:00', end_time: '23:00' };

test.each([
  ['a removed slot gives its id to no other', [first, { id: 3, ...last }], [1, 3], [2]],
  ['a slot that a lost save has added is found again', [first, last], [1, 3], [2]],
  ['a new slot has no id', [first, { ...last, end_time: '22:00' }], [1, undefined], [2, 3]],
  [
    'a slot that was deleted elsewhere is added again',
    [{ ...last, id: 4, end_time: '22:00' }],
    [undefined],
    [1, 2, 3],
  ],
])('%s', (_case, slots, ids, surplus) => {
  const placed = placeSlots(slots, stored);
  expect(placed.days.map(({ id }) => id)).toEqual(ids);
  expect(placed.surplus).toEqual(surplus);
});

test('a slot that was added meanwhile is deleted only if it overlaps', () => {
  const shown = { times: stored.times.slice(0, 1) };
  expect(placeSlots([first], stored, shown).surplus).toEqual([]);
  expect(placeSlots([{ ...first, end_time: '11:30' }], stored, shown).surplus).toEqual([2]);
  expect(placeSlots([last], stored, shown).surplus).toEqual([1]);
});
