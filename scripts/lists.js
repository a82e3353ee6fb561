// Screens take everything from three lists: the kit, the actions and the theme. Left as it is, a script that names one block
// would need all of them. So in a build each name is imported from the file that it comes from.
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const source = join(__dirname, '../src');
const LIST = /^@\/(?:components\/SharedComponents|actions\/ServiceFacade|theme)$/;

/** Turns `import { A, B } from '@/list'` into `import { A } from '@/list/A'` and the same for B. */
const plugin = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source: list, specifiers } = path.node;
      if (!LIST.test(list.value)) return;
      const imports = specifiers.map((one) =>
        t.importDeclaration([one], t.stringLiteral(`${list.value}/${one.imported.name}`)),
      );
      path.replaceWithMultiple(imports);
    },
  },
});

const fileOf = (place, from) => {
  const path = place.startsWith('@/') ? join(source, place.slice(2)) : join(dirname(from), place);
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

/** Where an import leads that the plugin has written; any other is left as it is. */
function homeOf(name) {
  const cut = name.lastIndexOf('/');
  const list = name.slice(0, cut);
  if (!LIST.test(list)) return name;
  if (!known.has(list)) known.set(list, new Map(exportsOf(fileOf(list))));
  return known.get(list).get(name.slice(cut + 1)) ?? list;
}

module.exports = Object.assign(plugin, { homeOf });
