import { join } from 'node:path';
import { buildWeb, expo, install, node, root, stop } from '../common.mjs';
import { browser } from '../steps.mjs';

/** As JavaScript, not bytecode, so that Node can run it. */
const exportAndroid = (folder, project) =>
  expo(
    ['export', '--platform', 'android', '--no-bytecode', '--source-maps', '--output-dir', join(root, folder)],
    { cwd: join(root, project) },
  );

await install();
if (!(await browser())) process.exit(1);
for (const build of [
  buildWeb,
  () => exportAndroid('dist/android', '.'),
  () => exportAndroid('dist/smallest', 'scripts/bench/smallest'),
]) {
  const { code, output } = await build();
  if (code) stop(output);
}
const playwright = ['node_modules/@playwright/test/cli.js', 'test', '-c', 'scripts/bench'];
const { code } = await node([...playwright, ...process.argv.slice(2)], { live: true });
process.exit(code);
