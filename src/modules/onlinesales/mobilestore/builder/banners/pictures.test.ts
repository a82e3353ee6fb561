import { changing } from '@/services/update';
import { listOver } from '@/utils/merge';
import { groupBody, groupValues, linkOf, putPicture } from './pictures';

const group = (...files: string[]) =>
  groupValues({
    id: 1,
    name: 'Promo',
    banners: files.map((photo_name) => ({ has_link: 0, photo_name, photo_url: `/${photo_name}` })),
  });
const put = (file_name: string) => ({ has_link: 0 as const, file_name, image: '' });

test("a picture is replaced and another removed beside a colleague's changes", () => {
  const { pictures } = group('a', 'b', 'c');
  const mine = putPicture(pictures, put('new'), 'a').filter(({ id }) => id !== 'c');
  const latest = group('b', 'a', 'c', 'hers');
  const merged = changing<typeof latest>({ pictures: listOver(latest.pictures, pictures, mine) });
  const files = groupBody(merged.over(latest)).banners.map(({ file_name }) => file_name);
  expect(files).toEqual(['b', 'new', 'hers']);
});

test.each([
  ['switched off keeps its address', false, 'x', { has_link: 0, link_url: 'x' }],
  ['left alone keeps its kind', true, '', { has_link: 1, link_type_id: 'SAL', link_url: '' }],
  ['given an address leads outside', true, 'x', { has_link: 1, link_type_id: 'EXL', link_url: 'x' }],
])('a link that is %s', (_how, isLinked, address, link) => {
  expect(linkOf({ has_link: 1, link_type_id: 'SAL' }, isLinked, address)).toEqual(link);
});

test('a link that was switched off is read as it was sent', () => {
  const linked = { has_link: 1, link_type_id: 'EXL', link_url: 'x', photo_name: 'a', photo_url: '' } as const;
  const sent = linkOf(linked, false, 'x');
  const { pictures } = groupValues({
    id: 1,
    name: '',
    banners: [{ ...linked, ...sent, link_type_id: null }],
  });
  expect(pictures[0]).toEqual({ id: 'a', file_name: 'a', image: '', ...sent });
});
