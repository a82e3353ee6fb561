import { statSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';

/** From the top. Folders that are not named here lie below all of them. */
const LAYERS = ['app', 'navigation', 'modules', 'components', 'actions', 'services', 'state', 'platform'];

/** Screens import from these layers through one index file. */
const INDEXES = { components: 'SharedComponents', actions: 'ServiceFacade' };

/** Features so large that their subfolders are features again. */
const NESTED_AREAS = [
  'onlinesales/fooddelivery',
  'onlinesales/mobilestore',
  'onlinesales/onlinestore',
  'transactions/sales/marketplaces',
];

const layerOf = (folder) => (LAYERS.includes(folder) ? LAYERS.indexOf(folder) : LAYERS.length);

/** The area and feature of a path under modules/. A file that lies in the area itself has no feature. */
function locate(path) {
  const inside = path.slice(1).join('/');
  const area = NESTED_AREAS.find((nested) => inside.startsWith(`${nested}/`)) ?? path[1];
  const [first] = inside.slice(area.length + 1).split('/');
  const isFolder = statSync(join('src/modules', area, first), { throwIfNoEntry: false })?.isDirectory();
  return { area, feature: isFolder ? first : undefined };
}

function mayImportModule(from, to) {
  const [importer, imported] = [locate(from), locate(to)];
  if (importer.area !== imported.area) return false;
  return !importer.feature || [undefined, 'shared', importer.feature].includes(imported.feature);
}

/** Returns what is wrong with an import, if anything. Both paths are lists of segments below src/. */
function judge(from, to) {
  if (layerOf(to[0]) < layerOf(from[0])) return `"${from[0]}" lies below "${to[0]}": imports point down.`;
  if (from[0] !== 'modules') return undefined;
  if (to[0] === 'modules') {
    if (mayImportModule(from, to)) return undefined;
    return "A feature does not import another one: move what both need to the area's shared/ or to the kit.";
  }
  const index = INDEXES[to[0]];
  return index && to[1] !== index ? `Screens import from "@/${to[0]}/${index}".` : undefined;
}

export const imports = {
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
