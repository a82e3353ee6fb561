import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { HtmlPageProps } from './htmlPageProps';

const bridge = `<script>
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage({ text }, '*') };
</script>`;

/** A page that the app writes itself and that posts texts back to it. */
export function HtmlPage({ html, onMessage, onLoadEnd, script, style }: HtmlPageProps) {
  const page = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent((event: MessageEvent) => {
    if (event.source === page.current?.contentWindow) onMessage(String(event.data?.text ?? ''));
  });
  useEffect(() => {
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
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
