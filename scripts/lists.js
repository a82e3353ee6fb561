// Screens import from a few lists: the kit, the actions, the theme. Left as it is, a script that names one block would
// need all of them. So in a build each name is imported from the file that it comes from.
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const root = join(__dirname, '../src');
const LIST = /^@\/(?:components\/SharedComponents|actions\/ServiceFacade|theme|assets|utils)$/;

/** Turns `import { A, B, C } from '@/list'` into one import for each file: `import { A, C } from '@/list:A+C'`. */
const plugin = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(path) {
      const list = path.node.source.value;
      if (!LIST.test(list)) return;
      const homes = new Map();
      for (const one of path.node.specifiers) {
        const home = homeOf(`${list}:${one.imported.name}`);
        homes.set(home, [...(homes.get(home) ?? []), one]);
      }
      const imports = [...homes.values()].map((ones) => {
        const names = ones.map(({ imported }) => imported.name);
        return t.importDeclaration(ones, t.stringLiteral(`${list}:${names.join('+')}`));
      });
      path.replaceWithMultiple(imports);
    },
  },
});

const fileOf = (place, from) => {
  const path = place.startsWith('@/') ? join(root, place.slice(2)) : join(dirname(from), place);
  return ['.ts', '.tsx', '/index.ts'].map((ending) => path + ending).find(existsSync);
};

/** The names that a file exports, each with the file it comes from. */
function exportsOf(file) {
  const text = readFileSync(file, 'utf8');
  // `function a(`, `const a =`, or `const { a, b: c } =`
  const own = text.matchAll(/^export (?:async )?(?:const|function|class) (?:(\w+)|\{([^}]*)\})/gm);
  const names = [...own].flatMap(([, name, several]) => name ?? several.split(','));
  const found = names.map((name) => [name.split(':').pop().trim(), file]);
  for (const [, given, place] of text.matchAll(/^export (?:\*|\{([^}]*)\}) from '(.+)';$/gm)) {
    const home = fileOf(place, file);
    if (given) found.push(...given.split(',').map((name) => [name.trim(), home]));
    else if (home) found.push(...exportsOf(home));
  }
  return found;
}

const known = new Map();

/** Where an import leads that the plugin has written, perhaps some time ago; any other is left as it is. */
function homeOf(source) {
  const [list, names] = source.split(':');
  if (!names || !LIST.test(list)) return source;
  if (!known.has(list)) known.set(list, new Map(exportsOf(fileOf(list))));
  const [home, ...others] = new Set(names.split('+').map((name) => known.get(list).get(name)));
  return home && others.length === 0 ? home : list;
}

module.exports = Object.assign(plugin, { homeOf });
