import { existsSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';
import { afterAwait } from './afterAwait.mjs';
import { hermes } from './hermes.mjs';

/** The floors of the house, from the top; the folders that are not named here lie below all of them. */
const FLOORS = ['app', 'navigation', 'modules', 'components', 'actions', 'services', 'state', 'platform'];

/** What screens import of the floors that gather their exports in one list. */
const LISTS = { components: 'SharedComponents', actions: 'ServiceFacade' };

const floorOf = (folder) => (FLOORS.includes(folder) ? FLOORS.indexOf(folder) : FLOORS.length);

/** What is wrong with an import, given the folders and files that it leads from and to. */
function judge(from, to) {
  if (floorOf(to[0]) < floorOf(from[0])) return `"${from[0]}" stands below "${to[0]}": imports point down.`;
  if (from[0] !== 'modules') return undefined;
  if (to[0] === 'modules') {
    const isOwn = from.length < 4 || to[2] === from[2];
    // What only the features of one area share may lie in the area itself.
    const isShared = to.length === 3 && !existsSync(join('src', ...to));
    if (to[1] === from[1] && (isOwn || isShared)) return undefined;
    return 'A feature does not import another one: what two need moves down.';
  }
  const isOfOwnArea = to[0] === 'components' && to[1] === from[1];
  if (isOfOwnArea) return undefined;
  const list = LISTS[to[0]];
  return list && to[1] !== list ? `Screens import from "@/${to[0]}/${list}".` : undefined;
}

const imports = {
  create(context) {
    const source = join(context.cwd, 'src');
    const from = relative(source, context.filename).split(sep);
    if (from[0] === '..') return {};

    function check(node) {
      const name = node.source?.value;
      if (name === 'react-native' && from[0] !== 'platform') {
        const asked = node.specifiers?.find(({ imported }) => imported?.name === 'Platform');
        if (asked)
          context.report({ node: asked, message: 'What differs by platform lives in src/platform.' });
      }
      if (!/^(@\/|\.)/.test(name)) return;
      const place = name.startsWith('@/')
        ? join(source, name.slice(2))
        : join(dirname(context.filename), name);
      const message = judge(from, relative(source, place).split(sep));
      if (message) context.report({ node: node.source, message });
    }
    return {
      ImportDeclaration: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
      ImportExpression: check,
    };
  },
};

export default { meta: { name: 'house' }, rules: { imports, 'after-await': afterAwait, hermes } };
