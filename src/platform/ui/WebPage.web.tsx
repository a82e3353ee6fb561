import type { WebPageProps } from './webPageTypes';

/** Shows one of the service's web pages in an iframe. Links can be intercepted on same-origin pages only. */
export function WebPage({
  url,
  onLoaded,
  onFailed,
  onRefused,
  canLoadInPlace,
  interceptUrl,
  onOutsideLink,
}: WebPageProps) {
  function handleClick(event: MouseEvent) {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
    if (!link) return;
    const isTaken = interceptUrl?.(link.href);
    if (!isTaken && canLoadInPlace(link.href)) return;
    event.preventDefault();
    if (!isTaken) onOutsideLink(link.href);
  }

  function load(inside: Document | null) {
    inside?.addEventListener('click', handleClick);
    // The browser's error page is cross-origin, so an unreadable same-origin page has failed to load.
    const isOwn = new URL(url, window.location.href).origin === window.location.origin;
    if (isOwn && !inside) onFailed?.();
    const [navigation] = inside?.defaultView?.performance.getEntriesByType('navigation') ?? [];
    if ((navigation as PerformanceNavigationTiming | undefined)?.responseStatus === 401) onRefused?.();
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
