import { markingBody, readMarking } from './marking';

const stored = {
  marking_type: 2,
  marking_amount_type: 2,
  marking_percentage: '-12.5',
  marking_price: '5000',
} as const;

test('a lower price keeps its percentage without the sign', () => {
  const draft = readMarking(stored);
  expect(draft).toEqual({ isLower: true, kind: 2, amount: '12.5' });
  expect(markingBody(draft, stored)).toEqual({ ...stored, marking_percentage: '12.5' });
  expect(markingBody({ isLower: false, kind: 1, amount: 3000 }, stored)).toEqual({
    marking_type: 1,
    marking_amount_type: 1,
    marking_percentage: '12.5',
    marking_price: '3000',
  });
});

test('a missing price is sent as 0', () =>
  expect(markingBody(readMarking(stored), { ...stored, marking_price: null })).toMatchObject({
    marking_price: '0',
  }));

test('a percentage that the app can not choose stays what it is', () => {
  const draft = readMarking({ ...stored, marking_amount_type: 3 });
  expect(markingBody({ ...draft, amount: 8 }, stored)).toMatchObject({
    marking_amount_type: 3,
    marking_percentage: '8',
    marking_price: '5000',
  });
});
