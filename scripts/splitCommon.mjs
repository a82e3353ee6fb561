import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

// The exporter gathers each module that two scripts share in one script, which the page loads at its start and which
// grows with every feature. This cuts it up: what many scripts need stays together, and each script finds the rest of
// what it needs in one other piece. A piece keeps the lines of the old script, so the source map holds for it.

const PLACE = '/_expo/static/js/web/';
const MANY = 20;

/** A module stands there as `__d(function…, id, [what it needs])`; `paths` names the scripts of what it loads later. */
const MODULE = /^[^]*\},(\d+),(\[[\d,nul]*\]|\{"[^]*\})\);\s*$/;

const isModule = (part) => part.startsWith('__d(');
const partsOf = (script) => script.replace(/^(?:\/\/#|__r\().*$/gm, '').split(/^(?=__d\()/m);

function read(module) {
  const [, id, list] = MODULE.exec(module);
  const { paths = {}, ...needs } = JSON.parse(list);
  const later = [...module.matchAll(/\(\w+\[(\d+)\],\s*\w+\.paths\b/g)].map(([, index]) =>
    String(needs[index]),
  );
  return {
    id,
    paths,
    later,
    needs: Object.values(needs)
      .map(String)
      .filter((need) => !later.includes(need)),
  };
}

/** The end of its hash is enough to know a script by; a module that loads later by itself goes by its id. */
const shortOf = (name) => name.replace(/.*(\w{8})\.js$/, '$1');

/** Runs in the page: the pieces that a script needs travel with it, and run before it. */
function loadWithPieces(place, pieces, users, shortOf) {
  const define = globalThis.__d;
  const byId = Object.fromEntries(Object.keys(users).map((name) => [name, name]));
  globalThis.__d = (run, id, needs) => {
    needs.paths = { __proto__: byId, ...needs.paths };
    define(run, id, needs);
  };
  const asked = new Set();
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set(given) {
      load = given;
    },
    get: () => async (name) => {
      const scripts = (users[shortOf(name)] ?? []).map((piece) => `${place}${pieces[piece]}.js`);
      if (name.startsWith('/')) scripts.push(name);
      for (const href of scripts.filter((script) => !asked.has(script))) {
        asked.add(href);
        document.head.append(
          Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
        );
      }
      for (const script of scripts) await load(script);
    },
  });
}

export function splitCommon(build) {
  const page = join(build, 'index.html');
  const html = readFileSync(page, 'utf8');
  const common = /__common-\w+\.js/.exec(html)?.[0];
  if (!common) return;
  const folder = join(build, PLACE);
  const textOf = (name) => readFileSync(join(folder, name), 'utf8');
  const parts = partsOf(textOf(common)).map((code) => ({ code, ...(isModule(code) && read(code)) }));
  const shared = new Map(parts.map((part) => [part.id, part]));

  // Where each script begins to need shared modules. One that loads later by itself has its id for a name.
  const starts = new Map();
  const start = (name, ids) => starts.set(name, [...(starts.get(name) ?? []), ...ids]);
  for (const name of readdirSync(folder).filter((file) => file.endsWith('.js'))) {
    for (const { paths, needs, later } of partsOf(textOf(name)).filter(isModule).map(read)) {
      if (!html.includes(name)) start(PLACE + name, needs);
      for (const [id, path] of Object.entries(paths)) start(path, [id]);
      for (const id of later) if (!paths[id]) start(id, [id]);
    }
  }
  const wanted = [...starts].map(([name, ids]) => {
    const found = new Set();
    const add = (id) => {
      if (!shared.has(id) || found.has(id)) return;
      found.add(id);
      shared.get(id).needs.forEach(add);
    };
    ids.forEach(add);
    return { name, found };
  });
  const isWide = ({ id }) => wanted.filter(({ found }) => found.has(id)).length >= MANY;
  const wide = parts.filter(isWide);

  const [map = ''] = /^\/\/# sourceMappingURL=.*$/m.exec(textOf(common)) ?? [];
  const write = (kind, text) => {
    const name = `${kind}-${createHash('md5').update(text).digest('hex').slice(0, 16)}`;
    writeFileSync(join(folder, `${name}.js`), text);
    return name;
  };
  const pieces = [];
  /** The number of the piece that holds these modules. */
  const pieceOf = (kept) => {
    if (!kept.length) return [];
    const text = parts
      .map((part) => (kept.includes(part) ? part.code : part.code.replace(/.+/g, '')))
      .join('');
    const name = write('shared', `${text}\n${map}\n`);
    if (!pieces.includes(name)) pieces.push(name);
    return [pieces.indexOf(name)];
  };
  const sizeOf = (modules) => modules.reduce((sum, { code }) => sum + code.length, 0);
  const users = {};
  for (const { name, found } of wanted) {
    const modules = parts.filter(({ id }) => found.has(id));
    // What needs little, such as the way in, does not wait for all that the others share.
    const isSmall = sizeOf(modules) < sizeOf(wide) / 2;
    const own = isSmall ? modules : modules.filter((part) => !wide.includes(part));
    const numbers = [...(isSmall ? [] : pieceOf(wide)), ...pieceOf(own)];
    if (numbers.length) users[shortOf(name)] = numbers;
  }
  const loader = write(
    'pieces',
    `(${loadWithPieces})(${[PLACE, pieces, users].map((one) => JSON.stringify(one))},${shortOf});\n`,
  );
  writeFileSync(page, html.replace(PLACE + common, `${PLACE}${loader}.js`));
  rmSync(join(folder, common));
}
