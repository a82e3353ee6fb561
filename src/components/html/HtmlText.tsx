import { useState } from 'react';
import { HtmlPage } from '@/platform/ui/HtmlPage';
import { openUrl } from '@/services/pages';
import { viewerPage } from './htmlPage';

type Props = { html: string; /** Called when the end of the text is visible. */ onEnd?: () => void };

/** Renders HTML in a scrolling web view that fills its parent. */
export function HtmlText({ html, onEnd }: Props) {
  const [page, setPage] = useState({ html, source: viewerPage(html) });
  if (page.html !== html) setPage({ html, source: viewerPage(html) });

  function onMessage(message: string) {
    if (message === 'end') onEnd?.();
    else if (message.startsWith('link ')) openUrl(message.slice('link '.length));
  }

  return <HtmlPage html={page.source} onMessage={onMessage} />;
}
