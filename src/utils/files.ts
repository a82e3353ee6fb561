const FORBIDDEN = /[\p{Cc}/\\:*?"<>|]+/gu;

/** A name from outside made fit for a file: it stays in its folder and keeps its ending. */
export function fileName(name: string) {
  const clean = name
    .replace(FORBIDDEN, '-')
    .replace(/^[\s.]+/, '')
    .trim();
  const [, stem = clean, ending = ''] = /^(.*?)(\.\w{1,8})?$/s.exec(clean) ?? [];
  return stem || ending ? `${stem.slice(0, 120)}${ending}` : 'file';
}
