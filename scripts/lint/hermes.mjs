// Node and the browser have these built-ins, so no test would notice that they crash on a phone.
const STATICS = new Set([
  'Array.fromAsync',
  'Iterator.from',
  'Map.groupBy',
  'Object.groupBy',
  'Promise.try',
  'Promise.withResolvers',
  'RegExp.escape',
]);

const ITERATOR_HELPERS = /^(drop|every|filter|find|flatMap|forEach|map|reduce|some|take|toArray)$/;

/** `map.keys()` and `text.matchAll(…)` return iterators; `Object.keys(record)` returns an array. */
function isIterator({ type, callee, arguments: args }) {
  if (type !== 'CallExpression') return false;
  const method = callee.property?.name;
  return method === 'matchAll' || (['keys', 'values', 'entries'].includes(method) && !args.length);
}

function missingBuiltIn({ object, property: { name } }) {
  if (name === 'toSorted') return name;
  if (STATICS.has(`${object.name}.${name}`)) return `${object.name}.${name}`;
  return isIterator(object) && ITERATOR_HELPERS.test(name) ? `Iterator.prototype.${name}` : undefined;
}

export const hermes = {
  create: (context) => ({
    MemberExpression(node) {
      const name = !node.computed && missingBuiltIn(node);
      if (name)
        context.report({ node: node.property, message: `Hermes, the engine on devices, lacks ${name}.` });
    },
  }),
};
