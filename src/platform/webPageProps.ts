export type WebPageProps = {
  url: string;
  onLoaded: () => void;
  /** The page can't be had; whoever asked may ask again. */
  onFailed?: () => void;
  /** Whether an address may load in place; others open in the browser of the device. */
  stays: (url: string) => boolean;
  /** Does what an address stands for in the app's own way; the page then stays where it is. */
  takes?: (url: string) => boolean;
  /** Never shows what the device remembers of the page. */
  isFresh?: boolean;
};
