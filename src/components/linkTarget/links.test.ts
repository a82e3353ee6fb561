import { readLink, SITE_FOOTER_LINK_TYPES, writeLink } from './links';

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
])('a saved link %j goes back as it was', (saved, body) => {
  expect(writeLink(readLink(saved))).toEqual(body);
});

test('another kind never takes the target of the one before, which stays for a change of mind', () => {
  const saved = readLink({ link_type_id: 'PCL', link_id: 7, link_name: 'Kado' });
  const page = { ...saved, type: 'PAG' };
  expect(writeLink(page)).toEqual({ link_type_id: 'PAG' });
  const picked = { ...page, targets: { ...page.targets, PAG: { id: 3, name: 'Lokasi' } } };
  expect(writeLink(picked)).toEqual({ link_type_id: 'PAG', page_id: 3 });
  expect(writeLink({ ...picked, type: 'PCL' })).toEqual({ link_type_id: 'PCL', collection_id: 7 });
});

test('the footer leads to 15 kinds of pages', () => {
  const codes = SITE_FOOTER_LINK_TYPES().map(({ id }) => id);
  expect(codes.join(' ')).toBe('PCL FEA NRL POP PRO PAG ART ATT TES FAQ LBK TOU PPO RFP EXL');
});
