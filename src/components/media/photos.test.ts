import type { PickedPhoto } from '@/platform/media';
import { createPhotos } from './photos';

test('photos: a removed one is dropped; a failed one stops the waiting save, then is retried or left out', async () => {
  const answers: ((id?: number) => void)[] = [];
  const send = () =>
    new Promise<{ id: number; photo_md: string } | undefined>((done) =>
      answers.push((id) => done(id === undefined ? undefined : { id, photo_md: `${id}` })),
    );
  const lost = jest.fn();
  const photos = createPhotos([{ id: 1, photo_md: '' }], send, lost);
  ['a', 'b', 'c'].forEach((path) => photos.add({ path } as PickedPhoto));
  photos.remove(photos.get()[1]!.id);
  const stored = photos.stored();
  answers[0]!(2);
  answers[1]!(3);
  answers[2]!();
  expect(await stored).toBeUndefined();
  expect((await photos.stored())?.map(({ id }) => id)).toEqual([1, 3]);
  expect(lost.mock.calls).toEqual([[{ id: 2, photo_md: '2' }]]);
  expect(photos.get().map(({ hasFailed }) => Boolean(hasFailed))).toEqual([false, false, true]);

  photos.retry(photos.get()[2]!);
  answers[3]!(4);
  const unsort = photos.sort([2, 0, 1]);
  expect((await photos.stored())?.map(({ id }) => id)).toEqual([4, 1, 3]);
  const putBack = photos.remove(photos.get()[1]!.id);
  expect((await photos.stored())?.map(({ id }) => id)).toEqual([4, 3]);
  putBack();
  unsort();
  expect((await photos.stored())?.map(({ id }) => id)).toEqual([1, 3, 4]);
});

test("the user's changes are laid over a list that a colleague has changed meanwhile", async () => {
  const photo = (id: number, name: string) => ({ id, photo_md: `${name}.jpg` });
  const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((name, place) => photo(place + 1, name));
  const added = photo(90, 'added');
  const photos = createPhotos([a!, b!, c!], async () => added);
  photos.remove(photos.get()[0]!.id);
  photos.sort([1, 0]);
  photos.add({ path: 'added' } as PickedPhoto);
  await photos.stored();
  expect(photos.over([a!, b!, c!])).toEqual([c, b, added]);
  expect(photos.over([a!, c!, d!])).toEqual([c, added, d]);
  // Saved by a request whose response was lost: all have new ids.
  const saved = [photo(11, 'c'), photo(12, 'b'), photo(13, 'added')];
  expect(photos.over(saved)).toEqual(saved);
});
