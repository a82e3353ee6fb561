import { Alert } from 'react-native';
import { maySave } from '@/actions/ServiceFacade';
import { language } from '@/languages';

/** The receipt previews are files on the device; they report a refused permission in an alert. */
export const mayDownload = () =>
  maySave({}, () => Alert.alert(language.permission_header, language.shoul_allow_storage_access));
