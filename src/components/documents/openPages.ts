type OpenPage = {
  id: string;
  reload: () => Promise<void>;
  /** The document as last read, serialised; undefined after a failed read. */
  snapshot: () => string | undefined;
};

// The page that must reload after a write may not be the one that started it.
const openPages = new Set<OpenPage>();

const pagesOf = (id: string) => [...openPages].filter((page) => page.id === id);

export function registerPage(page: OpenPage) {
  openPages.add(page);
  return () => void openPages.delete(page);
}

export const reloadPages = (id: string) => Promise.all(pagesOf(id).map((page) => page.reload()));

/** An empty string when no open screen shows the document. */
export function snapshotOf(id: string) {
  const page = pagesOf(id).at(-1);
  return page ? page.snapshot() : '';
}
