import cropTool from '@bsky.app/expo-image-crop-tool';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { pickPhoto } from '@/platform/media';
import { system } from '@/platform/system';

jest.mock('@bsky.app/expo-image-crop-tool', () => ({ openCropperAsync: jest.fn() }));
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
