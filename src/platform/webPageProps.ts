export type WebPageProps = {
  url: string;
  onLoaded: () => void;
  /** The page can't be had; whoever asked may ask again. */
  onFailed?: () => void;
  /** Whether an address may load in place; others go to `onOutsideLink`. */
  stays: (url: string) => boolean;
  onOutsideLink: (url: string) => void;
  /** Does what an address stands for in the app's own way; the page then stays where it is. */
  takes?: (url: string) => boolean;
  /** Never shows what the device remembers of the page. */
  isFresh?: boolean;
};
