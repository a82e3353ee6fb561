import { readFileSync } from 'node:fs';

const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** The numbers of one segment of a source map. */
function numbersOf(segment) {
  const numbers = [];
  let value = 0;
  let shift = 0;
  for (const letter of segment) {
    const digit = DIGITS.indexOf(letter);
    value += (digit & 31) << shift;
    shift += 5;
    if (digit & 32) continue;
    numbers.push(value & 1 ? -(value >> 1) : value >> 1);
    value = shift = 0;
  }
  return numbers;
}

/** A package by its name, an own file by its folder. */
const ownerOf = (source) =>
  /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source)?.[1] ?? /(src\/[^/]+)/.exec(source)?.[1] ?? 'other';

/** How many bytes of a script come from each package and folder, by its source map. */
export function weigh(script) {
  const { mappings, sources } = JSON.parse(readFileSync(`${script}.map`, 'utf8'));
  const lines = readFileSync(script, 'utf8').split('\n');
  const weights = new Map();
  let source = 0;
  mappings.split(';').forEach((line, index) => {
    let column = 0;
    let owner;
    const give = (until) => owner && weights.set(owner, (weights.get(owner) ?? 0) + until - column);
    for (const segment of line ? line.split(',') : []) {
      const [step, toSource = 0] = numbersOf(segment);
      give(column + step);
      column += step;
      source += toSource;
      owner = ownerOf(sources[source]);
    }
    give(lines[index]?.length ?? 0);
  });
  return [...weights].sort(([, a], [, b]) => b - a);
}
