import type { StyleProp, ViewStyle } from 'react-native';

export type HtmlPageProps = {
  html: string;
  /** Where the page says that it comes from. */
  baseUrl?: string;
  onMessage: (text: string) => void;
  /** The page has loaded, or has failed to. */
  onLoadEnd?: () => void;
  /** Runs in the page once it has loaded. */
  script?: string;
  style?: StyleProp<ViewStyle>;
};
