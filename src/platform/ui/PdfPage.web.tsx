import { useEffect, useEffectEvent, useState } from 'react';

type Props = {
  uri: string;
  /** Limit of the device viewer's own pinch zoom. */
  maxZoom?: number;
  onError: (reason: string) => void;
};

/** Uses the browser's PDF viewer. Goes through a blob, so that a response sent as an attachment shows too. */
export function PdfPage({ uri, onError }: Props) {
  const [address, setAddress] = useState<string>();
  const fail = useEffectEvent((error: unknown) => onError(String(error)));
  useEffect(() => {
    let made = '';
    let isWanted = true;
    fetch(uri)
      .then((response) =>
        response.ok ? response.blob() : Promise.reject(new Error(`status ${response.status}`)),
      )
      .then((file) => {
        if (!isWanted) return;
        made = URL.createObjectURL(new Blob([file], { type: 'application/pdf' }));
        setAddress(made);
      })
      .catch((error) => isWanted && fail(error));
    return () => {
      isWanted = false;
      URL.revokeObjectURL(made);
    };
  }, [uri]);
  return address ? (
    <iframe
      title="PDF"
      src={`${address}#toolbar=0&navpanes=0&view=FitH`}
      style={{ position: 'relative', border: 0, flex: 1, width: '100%' }}
    />
  ) : null;
}
