import { Alert } from 'react-native';
import { askToSave } from '@/platform/files';

/** A preview is a file on the device; older Android versions ask the user first. */
export async function mayDownload() {
  const isAllowed = await askToSave();
  if (!isAllowed)
    Alert.alert('Permission Denied!', 'You need to give storage permission to download the file');
  return isAllowed;
}
