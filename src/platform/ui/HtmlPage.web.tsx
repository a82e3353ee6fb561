import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { HtmlPageProps } from './htmlPageTypes';

const bridge = `<script>
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage({ text }, '*') };
</script>`;

/** Renders app-generated HTML that can post messages back. */
export function HtmlPage({ html, onMessage, onLoadEnd, script, style }: HtmlPageProps) {
  const page = useRef<HTMLIFrameElement>(null);
  const handleMessage = useEffectEvent((event: MessageEvent) => {
    if (event.source === page.current?.contentWindow) onMessage(String(event.data?.text ?? ''));
  });
  useEffect(() => {
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, []);
  return (
    <iframe
      ref={page}
      title="page"
      srcDoc={html.replace('<head>', `<head>${bridge}`)}
      onLoad={() => {
        onLoadEnd?.();
        const inside = page.current?.contentDocument;
        if (script) inside?.head.append(Object.assign(inside.createElement('script'), { text: script }));
      }}
      style={{ border: 0, flex: 1, width: '100%', ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
