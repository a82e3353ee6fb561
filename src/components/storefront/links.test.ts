/*
 * Runs saved links through `readLink` and `writeLink` and compares the request body, including
 * after a type switch, and pins the footer's list of link types.
 */
import { readLink, SITE_FOOTER_LINK_TYPES, writeLink } from './links';

// `link_id` comes back under the field of its type, such as `collection_id` for PCL. FEA has no
// target field, so its id is dropped, and a null id yields no target.
test.each([
  [
    { link_type_id: 'PCL', link_id: 7, link_name: 'Kado' },
    { link_type_id: 'PCL', collection_id: 7 },
  ],
  [{ link_type_id: 'FEA', link_id: 7 }, { link_type_id: 'FEA' }],
  [
    { link_type_id: 'EXL', link_url: 'https://a.test' },
    { link_type_id: 'EXL', link_url: 'https://a.test' },
  ],
  [
    { link_type_id: 'EXL', link_name: 'https://b.test' },
    { link_type_id: 'EXL', link_url: 'https://b.test' },
  ],
  [{ link_type_id: 'PGR', link_id: null }, { link_type_id: 'PGR' }],
  [{ link_type_id: null }, {}],
])('a saved link %j is sent back unchanged', (saved, body) => {
  expect(writeLink(readLink(saved))).toEqual(body);
});

test('each link type keeps its own target when the type is switched', () => {
  const saved = readLink({ link_type_id: 'PCL', link_id: 7, link_name: 'Kado' });
  // PAG has no target yet, so the body holds the type alone, while the PCL target stays in
  // `targets` for switching back.
  const page = { ...saved, type: 'PAG' };
  expect(writeLink(page)).toEqual({ link_type_id: 'PAG' });
  const picked = { ...page, targets: { ...page.targets, PAG: { id: 3, name: 'Lokasi' } } };
  expect(writeLink(picked)).toEqual({ link_type_id: 'PAG', page_id: 3 });
  expect(writeLink({ ...picked, type: 'PCL' })).toEqual({ link_type_id: 'PCL', collection_id: 7 });
});

test('the footer offers 15 link types', () => {
  const codes = SITE_FOOTER_LINK_TYPES().map(({ id }) => id);
  expect(codes.join(' ')).toBe('PCL FEA NRL POP PRO PAG ART ATT TES FAQ LBK TOU PPO RFP EXL');
});
