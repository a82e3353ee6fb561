/*
 * Tests the rules for a split and the round trip from a stored outlet to the request body.
 */
import { areTermsComplete, isValidEdit, NEW_TERMS, termsBody, termsOf } from './terms';

/**
 * Takes the shares in the order profit, fix opex, hpp, royalty; those left out become empty text.
 */
const split = (...shares: string[]) => {
  const [profit_indicator = '', fix_opex_indicator = '', hpp_indicator = '', royalty_indicator = ''] = shares;
  return { ...NEW_TERMS, profit_indicator, fix_opex_indicator, hpp_indicator, royalty_indicator };
};

// 40.9, 30.9, 20.9 and 10.9 make 103.6, though their whole parts make 100, so decimals must count.
// 110 and -10 do make 100, but a negative share fails.
test.each([
  [['0', '0', '0', '0'], false],
  [['40', '30', '20', '10'], true],
  [['27.5', '25', '45', '2.5'], true],
  [['40.9', '30.9', '20.9', '10.9'], false],
  [['33.3', '33.3', '33.3', '0.1'], true],
  [['110', '-10', '0', '0'], false],
  [['100', '', '', ''], true],
])('%s is complete: %s', (shares, complete) => expect(areTermsComplete(split(...shares))).toBe(complete));

test('a stored split that misses 100 blocks an edit only once a share is changed', () => {
  // These shares make 99.5.
  const stored = split('27.5', '25', '45', '2');
  expect(isValidEdit(stored, { freeze_store: 1, locking_cost: 'D' })).toBe(true);
  // The value is the same as before; a share counts as changed as soon as its key is in the
  // changes.
  expect(isValidEdit(stored, { profit_indicator: '27.5' })).toBe(false);
});

test('an untouched outlet is sent back unchanged, with the shares pending for next month', () => {
  const now = { profit_indicator: 40, fix_opex_indicator: 30, hpp_indicator: 20, royalty_indicator: 10 };
  const indicator_next_month = { ...now, profit_indicator: 50, fix_opex_indicator: 20 };
  const indicator = {
    category_id: 2,
    level_id: '3',
    locking_cost: 'D' as const,
    ...now,
    indicator_next_month,
  };
  // The stored level id is the text '3' and the list has the number 3: they must match, and the
  // body takes the id from the list.
  const terms = termsOf(
    { id: 57, status_added: 'F', indicator },
    [{ id: 2, name: 'Kiosk' }],
    [{ id: 3, name: 'Gold' }],
  );
  expect(termsBody(terms, 57)).toEqual({
    id: 57,
    category: 'Kiosk',
    level_id: 3,
    locking_cost: 'D',
    profit_indicator: '50',
    fix_opex_indicator: '20',
    hpp_indicator: '20',
    royalty_indicator: '10',
    freeze_store: 1,
  });
});
