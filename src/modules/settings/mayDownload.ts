import { Alert } from 'react-native';
import { maySave } from '@/actions/ServiceFacade';

/** The receipt previews are files on the device; they report a refused permission in an alert. */
export const mayDownload = () =>
  maySave({}, () =>
    Alert.alert('Permission Denied!', 'You need to give storage permission to download the file'),
  );
