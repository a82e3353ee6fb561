import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { HtmlPageProps } from './htmlPageProps';

/** Some pages only post to what reads like the browser's own function. */
const plainBridge = `(() => {
  const bridge = window.ReactNativeWebView;
  const post = bridge.postMessage.bind(bridge);
  const forward = (...all) => post(...all);
  forward.toString = () => 'function postMessage() { [native code] }';
  bridge.postMessage = forward;
})();
true;`;

/** A page that the app writes itself and that posts texts back to it. */
export function HtmlPage({ html, baseUrl, onMessage, onLoadEnd, script, style }: HtmlPageProps) {
  const page = useRef<WebView>(null);
  return (
    <WebView
      ref={page}
      source={{ html, baseUrl }}
      originWhitelist={['*']}
      // A foreign page in its place could post messages too. Only a page with an origin (the captcha) loads others.
      onShouldStartLoadWithRequest={({ url }) => Boolean(baseUrl) || url.startsWith('about:')}
      mixedContentMode="always"
      javaScriptEnabled
      injectedJavaScriptBeforeContentLoaded={plainBridge}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onLoadEnd={() => {
        onLoadEnd?.();
        if (script) page.current?.injectJavaScript(`${script}; true;`);
      }}
      style={[{ width: '100%', backgroundColor: 'transparent' }, style]}
    />
  );
}
