import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const read = (...path: string[]) => readFileSync(join(__dirname, ...path), 'utf8');

test('the page shows every component of the kit', () => {
  const list = read('../../components/SharedComponents.ts').replace(/from '.*'|export type .*|type \w+/g, '');
  const components = list.match(/\b[A-Z]+[a-z]\w*/g) ?? [];
  const page = readdirSync(__dirname)
    .filter((file) => file.endsWith('.tsx'))
    .map((file) => read(file))
    .join('');
  expect(components).toContain('Button');
  expect(
    components.filter((name) => !new RegExp(`<(Kit\\.)?${name}\\b|\\b${name}\\.show\\b`).test(page)),
  ).toEqual([]);
});
