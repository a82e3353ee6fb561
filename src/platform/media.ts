import * as DocumentPicker from 'expo-document-picker';
import { Directory, Paths } from 'expo-file-system';
import { ImageManipulator, type ActionResize, type SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { PermissionsAndroid, Platform } from 'react-native';
import { messageOf } from '@/utils/values';
import { cropPhoto } from './cropPhoto';
import type { PickedFile } from './files';
import { formatFor, MAX_PHOTO_SIDE, sizeWithin, type PickedDocument, type PickedPhoto } from './mediaTypes';

export type { PickedDocument, PickedPhoto } from './mediaTypes';

/** Milliseconds to wait after a dialog closes before a system picker can open. */
export const pickerDelays = { camera: 1500, gallery: 1500, documents: 500 };

let isCleared = false;

/** Clears the picker's cache once per launch only: later photos may still be waiting for their upload. */
export function clearOldPhotos() {
  if (isCleared) return;
  isCleared = true;
  try {
    const folder = new Directory(Paths.cache, 'ImagePicker');
    if (folder.exists) folder.delete();
    console.log('Removed all tmp images from tmp directory');
  } catch (error) {
    console.log('[IMAGE PICKER]: ', messageOf(error));
  }
}

const options: ImagePicker.ImagePickerOptions = {
  mediaTypes: 'images',
  quality: 1,
  // The picker's own cropper is always square on iOS, so `cropPhoto` is used there.
  allowsEditing: Platform.OS === 'android',
  preferredAssetRepresentationMode: ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

async function resize({ uri, type }: PickedFile, size: ActionResize['resize']) {
  const format = formatFor(type);
  const resized = await ImageManipulator.manipulate(uri).resize(size).renderAsync();
  const saved = await resized.saveAsync({ format: format as SaveFormat, compress: 1 });
  return { ...saved, type: `image/${format}` };
}

async function finish(result: ImagePicker.ImagePickerResult): Promise<PickedPhoto | undefined> {
  const picked = result.assets?.[0];
  const asset = picked && Platform.OS === 'ios' ? await cropPhoto(picked.uri, picked.mimeType) : picked;
  if (!asset) return undefined;
  let { uri, width, height } = asset;
  let type = asset.mimeType ?? 'image/jpeg';
  if (Math.max(width, height) > MAX_PHOTO_SIDE) {
    ({ uri, width, height, type } = await resize({ uri, type }, sizeWithin(width, height)));
  }
  const name = uri.split('/').pop() ?? 'images.jpeg';
  return { path: uri, mime: type, uri, type, name, width, height, size: asset.fileSize };
}

async function mayUseCamera() {
  if (Platform.OS !== 'android') return (await ImagePicker.requestCameraPermissionsAsync()).granted;
  const result = await PermissionsAndroid.request('android.permission.CAMERA', {
    title: 'App Camera Permission',
    message: 'App needs access to your camera ',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  });
  return result === 'granted';
}

/** Returns a copy scaled down to fit the given size; one without a known size gets the full width. */
export async function shrinkPhoto(
  { width, height, ...file }: PickedFile & Partial<Pick<PickedPhoto, 'width' | 'height'>>,
  maxPhotoWidth: number,
  maxPhotoHeight?: number,
): Promise<PickedFile> {
  const size =
    width && height ? sizeWithin(width, height, maxPhotoWidth, maxPhotoHeight) : { width: maxPhotoWidth };
  const { uri, type } = await resize(file, size);
  return { uri, type, name: uri.split('/').pop() };
}

/** Undefined if the user cancels or denies the camera permission. */
export const takePhoto = async () =>
  (await mayUseCamera()) ? finish(await ImagePicker.launchCameraAsync(options)) : undefined;

export const pickPhoto = async () => finish(await ImagePicker.launchImageLibraryAsync(options));

/** The picker copies the files to the app's cache. */
export async function pickDocuments(
  types = ['application/pdf', 'image/*'],
): Promise<PickedDocument[] | undefined> {
  const { assets } = await DocumentPicker.getDocumentAsync({ type: types });
  return assets?.map(({ uri, mimeType, name, size }) => ({
    uri,
    type: mimeType ?? 'application/pdf',
    name,
    size,
  }));
}
