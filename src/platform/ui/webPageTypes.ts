export type WebPageProps = {
  url: string;
  onLoaded: () => void;
  /** The page failed to load. */
  onFailed?: () => void;
  /** The service answered with a 401, as when the token in the URL has expired since the page was opened. */
  onRefused?: () => void;
  /** Whether a URL may load in place; others go to `onOutsideLink`. */
  canLoadInPlace: (url: string) => boolean;
  onOutsideLink: (url: string) => void;
  /** Returns true if the app handles the URL itself, which cancels the navigation. */
  interceptUrl?: (url: string) => boolean;
  /** Bypasses the cache. */
  isFresh?: boolean;
};
