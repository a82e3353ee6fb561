const FORBIDDEN = /[\p{Cc}/\\:*?"<>|]+/gu;

/** Sanitizes an untrusted file name: it cannot escape its folder, and keeps its extension. */
export function fileName(name: string) {
  const clean = name
    .replace(FORBIDDEN, '-')
    .replace(/^[\s.]+/, '')
    .trim();
  const [, stem = clean, ending = ''] = /^(.*?)(\.\w{1,8})?$/s.exec(clean) ?? [];
  return stem || ending ? `${stem.slice(0, 120)}${ending}` : 'file';
}
