import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';

type Props = {
  url: string;
  onLoaded: () => void;
  /** Whether an address may load in place; others open in the browser of the device. */
  stays: (url: string) => boolean;
};

/** A page of the service inside the app. */
export function WebPage({ url, onLoaded, stays }: Props) {
  return (
    <WebView
      source={{ uri: url }}
      startInLoadingState
      pullToRefreshEnabled
      cacheEnabled
      onLoadEnd={onLoaded}
      onShouldStartLoadWithRequest={({ url: next, isTopFrame = true }) => {
        if (!isTopFrame || stays(next)) return true;
        void Linking.openURL(next);
        return false;
      }}
      style={{ flex: 1 }}
    />
  );
}
