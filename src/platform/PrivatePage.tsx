import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

type Props = {
  url: string;
  /** What the page is asked for with, such as who is signed in. */
  headers: Record<string, string>;
  onLoaded: () => void;
  /** It could not be asked for; a refusal shows as the page that it is. */
  onFailed: () => void;
};

/** A page that only those see who are signed in. */
export const PrivatePage = ({ url, headers, onLoaded, onFailed }: Props) => (
  <WebView
    source={{ uri: url, headers }}
    scalesPageToFit
    showsVerticalScrollIndicator={false}
    onLoadEnd={onLoaded}
    onError={onFailed}
    style={styles.fill}
  />
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
