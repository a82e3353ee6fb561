import cropTool from '@bsky.app/expo-image-crop-tool';
import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { pickPhoto, shrinkPhoto } from '@/platform/media';
import { system } from '@/platform/system';

jest.mock('@bsky.app/expo-image-crop-tool', () => ({ openCropperAsync: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({
  ...jest.requireActual('expo-image-manipulator'),
  ImageManipulator: { manipulate: jest.fn() },
}));
jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));

const original = { uri: 'file:///original.jpg', width: 1200, height: 900, mimeType: 'image/jpeg' };
const cropped = { ...original, uri: 'file:///cropped.jpg', height: 300 };

/** Android's picker crops by itself; on iOS its frame would be a square. */
function whenUserCrops(isConfirmed: boolean) {
  jest.mocked(launchImageLibraryAsync).mockImplementation(async (options) => {
    if (!options?.allowsEditing) return { canceled: false, assets: [original] };
    if (system === 'ios') throw new Error('The frame is a square');
    return isConfirmed ? { canceled: false, assets: [cropped] } : { canceled: true, assets: null };
  });
  jest.mocked(cropTool.openCropperAsync).mockImplementation(async () => {
    if (system !== 'ios') throw new Error('Not linked');
    if (!isConfirmed) throw new Error('Crop cancelled');
    return { ...cropped, path: cropped.uri, size: 1 };
  });
}

test('a picked photo is cropped with a free-form frame, and a cancel picks nothing', async () => {
  whenUserCrops(true);
  expect(await pickPhoto()).toMatchObject({
    path: cropped.uri,
    mime: 'image/jpeg',
    width: 1200,
    height: 300,
  });

  whenUserCrops(false);
  expect(await pickPhoto()).toBeUndefined();
});

test.each(['png', 'jpeg'])('a large %s keeps its format when it is cropped and resized', async (format) => {
  const picked = { uri: `file:///large.${format}`, width: 2000, height: 2000, mimeType: `image/${format}` };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [picked] });
  jest.mocked(cropTool.openCropperAsync).mockImplementation(async (options) => ({
    ...picked,
    path: `file:///cropped.${options.format}`,
    mimeType: `image/${options.format}`,
    size: 1,
  }));
  const resize = jest.fn();
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({
    resize: resize.mockReturnThis(),
    renderAsync: async () => ({
      saveAsync: async (options: { format: string }) => ({ uri: `file:///small.${options.format}` }),
    }),
  } as never);

  const photo = await pickPhoto();
  expect(photo).toMatchObject({ uri: `file:///small.${format}`, type: `image/${format}` });
  expect(await shrinkPhoto({ ...photo!, width: 1536, height: 768 }, 1024)).toEqual({
    uri: `file:///small.${format}`,
    type: `image/${format}`,
    name: `small.${format}`,
  });
  await shrinkPhoto({ uri: 'data:image/jpeg;base64,' }, 1024);
  expect(resize.mock.calls).toEqual([
    [{ width: 1536, height: 1536 }],
    [{ width: 1024, height: 512 }],
    [{ width: 1024 }],
  ]);
});
