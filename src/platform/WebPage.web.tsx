type Props = { url: string; onLoaded: () => void; stays: (url: string) => boolean };

/** A page of the service inside the app. A browser doesn't tell where a page of another origin leads. */
export function WebPage({ url, onLoaded }: Props) {
  return (
    <iframe
      title="page"
      src={url}
      onLoad={onLoaded}
      style={{ border: 0, flex: 1, width: '100%', height: '100%' }}
    />
  );
}
