import { buildWeb, install, node, stop } from '../common.mjs';

await install();
const smallest = 'scripts/bench/smallest';
for (const built of [await buildWeb(), await buildWeb('dist/smallest', smallest, [smallest])]) {
  if (built.code) stop(built.output);
}
const { code } = await node(['node_modules/@playwright/test/cli.js', 'test', '-c', 'scripts/bench'], {
  live: true,
});
process.exit(code);
