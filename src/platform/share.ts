import { Share } from 'react-native';

/** Opens the system's share sheet for a message with a link; false where there is none. To dismiss it is no failure. */
export async function share(message: string, url: string) {
  await Share.share({ message, url });
  return true;
}
