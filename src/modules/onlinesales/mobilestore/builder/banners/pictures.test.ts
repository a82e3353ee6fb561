import { bannersOf, linkOf, picturesOf, putPicture } from './pictures';

const stored = (photo_name: string) => ({ has_link: 0 as const, photo_name, photo_url: `/${photo_name}` });
const put = (file_name: string) => ({ has_link: 0 as const, file_name, image: '' });

test('a picture that is added after another was removed can be replaced alone', () => {
  const pictures = picturesOf({ id: 1, name: 'Promo', banners: ['a', 'b', 'c'].map(stored) });
  const added = putPicture(
    pictures.filter(({ id }) => id !== 2),
    put('d'),
  );
  const replaced = putPicture(added, put('e'), added[2]!.id);
  expect(bannersOf(replaced)).toEqual(
    ['a', 'c', 'e'].map((file_name) => ({ title: 'titledummy', has_link: 0, file_name })),
  );
});

test.each([
  ['switched off keeps its address', false, 'x', { has_link: 0, link_url: 'x' }],
  ['left alone keeps its kind', true, '', { has_link: 1, link_type_id: 'SAL', link_url: '' }],
  ['given an address leads outside', true, 'x', { has_link: 1, link_type_id: 'EXL', link_url: 'x' }],
])('a link that is %s', (_how, isLinked, address, link) => {
  expect(linkOf({ has_link: 1, link_type_id: 'SAL' }, isLinked, address)).toEqual(link);
});
