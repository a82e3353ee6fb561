import type { WebPageProps } from './webPageProps';

/** A page of the service inside the app. A browser doesn't tell where a page of another origin leads. */
export function WebPage({ url, onLoaded, onFailed, stays, takes, onOutsideLink }: WebPageProps) {
  function hear(event: MouseEvent) {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
    if (!link) return;
    const isTaken = takes?.(link.href);
    if (!isTaken && stays(link.href)) return;
    event.preventDefault();
    if (!isTaken) onOutsideLink(link.href);
  }

  function load(inside: Document | null) {
    inside?.addEventListener('click', hear);
    // The browser's own page about a failure belongs to no site, not even to the one that failed.
    const isOwn = new URL(url, window.location.href).origin === window.location.origin;
    if (isOwn && !inside) onFailed?.();
    onLoaded();
  }

  return (
    <iframe
      title="page"
      src={url}
      onLoad={({ currentTarget }) => load(currentTarget.contentDocument)}
      style={{ border: 0, flex: 1, width: '100%', height: '100%' }}
    />
  );
}
