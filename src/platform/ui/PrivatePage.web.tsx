import { useEffect, useEffectEvent, useState } from 'react';

type Props = {
  url: string;
  headers: Record<string, string>;
  onLoaded: () => void;
  onFailed: () => void;
};

/** An iframe can't send authentication headers, so the page is fetched and passed as `srcDoc`. */
export function PrivatePage({ url, headers, onLoaded, onFailed }: Props) {
  const [html, setHtml] = useState<string>();
  const fetchPage = useEffectEvent(() => fetch(url, { headers }).then((response) => response.text()));
  const fail = useEffectEvent(onFailed);
  useEffect(() => {
    let isWanted = true;
    fetchPage().then(
      (text) => isWanted && setHtml(text),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [url]);
  if (html === undefined) return null;
  // Sandboxed, so that the page can't reach the app.
  return (
    <iframe
      title="page"
      sandbox=""
      srcDoc={html}
      onLoad={onLoaded}
      style={{ border: 0, flex: 1, width: '100%' }}
    />
  );
}
