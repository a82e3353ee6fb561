// React Compiler silently leaves out a function that it cannot compile. In the kit that costs every caller its
// memoization, so this runs the compiler over the kit and fails on a skip.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

const KIT = 'src/components';
/** Hashes of the sources that compiled without a skip. */
const CACHE = 'dist/compiled.json';

const require = createRequire(import.meta.url);
const { version } = require('babel-plugin-react-compiler/package.json');

function skipsIn(file, source) {
  const skips = new Set();
  function logEvent(_file, { kind, fnLoc, detail, data }) {
    if (kind !== 'CompileError' && kind !== 'PipelineError') return;
    const place = detail?.primaryLocation?.() ?? fnLoc;
    skips.add(`${file}:${place?.start?.line ?? 1} ${detail?.reason ?? data}`);
  }
  require('@babel/core').transformSync(source, {
    filename: file,
    configFile: false,
    code: false,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [
      ['babel-plugin-react-compiler', { target: '19', panicThreshold: 'none', logger: { logEvent } }],
    ],
  });
  return [...skips];
}

const cached = new Set(existsSync(CACHE) ? JSON.parse(readFileSync(CACHE, 'utf8')) : []);
const clean = [];
for (const name of readdirSync(KIT, { recursive: true })) {
  if (!/(?<!\.test)\.tsx?$/.test(name)) continue;
  const file = join(KIT, name);
  const source = readFileSync(file, 'utf8');
  const hash = createHash('sha256').update(version).update(source).digest('base64');
  const skips = cached.has(hash) ? [] : skipsIn(file, source);
  if (skips.length === 0) clean.push(hash);
  else {
    console.log(skips.join('\n'));
    process.exitCode = 1;
  }
}
mkdirSync(dirname(CACHE), { recursive: true });
writeFileSync(CACHE, JSON.stringify(clean));
