import { File, Paths } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import PdfView from 'react-native-pdf-renderer';
import { messageOf } from '@/utils/values';

type Props = {
  uri: string;
  /** Limit of the device viewer's own pinch zoom. */
  maxZoom?: number;
  onError: (reason: string) => void;
};

const isLocal = (uri: string) => !/^https?:/i.test(uri);

/** The native viewer opens local files only, so a remote PDF is downloaded first. */
export function PdfPage({ uri, maxZoom, onError }: Props) {
  const [fetched, setFetched] = useState<string>();
  const fail = useEffectEvent((error: unknown) => onError(messageOf(error)));
  useEffect(() => {
    if (isLocal(uri)) return undefined;
    let isWanted = true;
    const place = new File(Paths.cache, `preview-${Date.now()}.pdf`);
    const remove = () => place.exists && place.delete();
    File.downloadFileAsync(uri, place)
      .then((file) => (isWanted ? setFetched(file.uri) : remove()))
      .catch((error) => isWanted && fail(error));
    return () => {
      isWanted = false;
      remove();
    };
  }, [uri]);
  const path = isLocal(uri) ? uri : fetched;
  return path ? (
    <PdfView source={path} maxZoom={maxZoom} onError={() => onError('not a readable document')} />
  ) : null;
}
