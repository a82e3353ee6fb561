import { useState } from 'react';
import { HtmlPage } from '@/platform/HtmlPage';
import { readingPage } from './htmlPage';

type Props = { html: string; /** The end of the text has been in sight. */ onEnd?: () => void };

/** A formatted text that scrolls by itself and fills its place. */
export function HtmlText({ html, onEnd }: Props) {
  const [page, setPage] = useState({ html, source: readingPage(html) });
  if (page.html !== html) setPage({ html, source: readingPage(html) });
  return <HtmlPage html={page.source} onMessage={(text) => text === 'end' && onEnd?.()} />;
}
