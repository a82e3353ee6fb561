import { Linking } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';

type Props = {
  url: string;
  onLoaded: () => void;
  /** Whether an address may load in place; others open in the browser of the device. */
  stays: (url: string) => boolean;
};

/** A page of the service inside the app. */
export function WebPage({ url, onLoaded, stays }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <WebView
      source={{ uri: url }}
      startInLoadingState
      pullToRefreshEnabled
      cacheEnabled
      contentInset={{ bottom }}
      onLoadEnd={onLoaded}
      onContentProcessDidTerminate={onLoaded}
      onRenderProcessGone={onLoaded}
      // Left to itself the web view logs the address of a failed page, and with it the access token.
      onError={() => undefined}
      onShouldStartLoadWithRequest={({ url: next, isTopFrame = true }) => {
        if (!isTopFrame || stays(next)) return true;
        void Linking.openURL(next).catch(() => undefined);
        return false;
      }}
      style={{ flex: 1 }}
    />
  );
}
