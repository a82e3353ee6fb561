import { useEffect, useEffectEvent, useState } from 'react';

type Props = {
  url: string;
  headers: Record<string, string>;
  onLoaded: () => void;
  onFailed: () => void;
};

/** A page that only those see who are signed in. A frame can't say who that is, so the app asks for the page. */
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
  // Whatever the page holds, it has no part in the app around it.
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
