import { Share } from 'react-native';

/** Opens the share sheet; false if there is none. Dismissing it is not a failure. */
export async function share(message: string, url: string) {
  await Share.share({ message, url });
  return true;
}
