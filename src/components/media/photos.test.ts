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
