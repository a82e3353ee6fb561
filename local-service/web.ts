import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};
const PACKED = /\.(css|html|ico|js|json|map|svg|ttf|txt|wasm)$/;
const HASHED = /[.-][0-9a-f]{16,}\.\w+$/;

type Encoding = 'br' | 'gzip' | 'identity';
type WebFile = { type: string; cache: string; encoding: Encoding; bytes: Buffer };
type CachedFile = { changed: number; forms: Partial<Record<Encoding, Promise<Buffer>>> };

/** Shared by all services of one process, so each file is compressed once. */
const cache = new Map<string, CachedFile>();

const pack: Record<Encoding, (bytes: Buffer) => Promise<Buffer>> = {
  br: (bytes) => promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (bytes) => promisify(gzip)(bytes),
  identity: async (bytes) => bytes,
};

const encodingFor = (name: string, accepted: string): Encoding => {
  if (!PACKED.test(name)) return 'identity';
  return /\bbr\b/.test(accepted) ? 'br' : /\bgzip\b/.test(accepted) ? 'gzip' : 'identity';
};

/** Serves a file of the browser build, falling back to the index page. */
export async function webFile(folder: string, path: string, accepted: string): Promise<WebFile | undefined> {
  const place = normalize(join(folder, decodeURIComponent(path)));
  if (place !== normalize(folder) && !place.startsWith(normalize(folder) + sep)) return undefined;
  const facts = await stat(place).catch(() => undefined);
  if (!facts?.isFile())
    return extname(path)
      ? undefined
      : path === '/index.html'
        ? undefined
        : webFile(folder, '/index.html', accepted);
  let file = cache.get(place);
  if (file?.changed !== facts.mtimeMs) cache.set(place, (file = { changed: facts.mtimeMs, forms: {} }));
  const encoding = encodingFor(place, accepted);
  const bytes = await (file.forms[encoding] ??= readFile(place).then(pack[encoding]));
  return {
    type: TYPES[extname(place)] ?? 'application/octet-stream',
    cache: HASHED.test(place) ? 'public, max-age=31536000, immutable' : 'no-cache',
    encoding,
    bytes,
  };
}
