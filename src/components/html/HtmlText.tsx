import { useState } from 'react';
import { HtmlPage } from '@/platform/HtmlPage';
import { openUrl } from '@/services/pages';
import { viewerPage } from './htmlPage';

type Props = { html: string; /** The end of the text has been in sight. */ onEnd?: () => void };

/** A formatted text that scrolls by itself and fills its place. */
export function HtmlText({ html, onEnd }: Props) {
  const [page, setPage] = useState({ html, source: viewerPage(html) });
  if (page.html !== html) setPage({ html, source: viewerPage(html) });

  function onMessage(message: string) {
    if (message === 'end') onEnd?.();
    else if (message.startsWith('link ')) openUrl(message.slice('link '.length));
  }

  return <HtmlPage html={page.source} onMessage={onMessage} />;
}
