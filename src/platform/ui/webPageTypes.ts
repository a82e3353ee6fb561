export type WebPageProps = {
  url: string;
  onLoaded: () => void;
  /** The page failed to load. */
  onFailed?: () => void;
  /** Whether a URL may load in place; others go to `onOutsideLink`. */
  canLoadInPlace: (url: string) => boolean;
  onOutsideLink: (url: string) => void;
  /** Returns true if the app handles the URL itself, which cancels the navigation. */
  interceptUrl?: (url: string) => boolean;
  /** Bypasses the cache. */
  isFresh?: boolean;
};
