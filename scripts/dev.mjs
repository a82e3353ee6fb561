import { parseArgs } from 'node:util';
import { expo, install, isFree, node, stop } from './common.mjs';

const { port, service } = parseArgs({
  options: { port: { type: 'string', default: '8081' }, service: { type: 'string', default: '4100' } },
}).values;
for (const one of [port, service]) {
  if (!(await isFree(one))) {
    stop(
      `The port ${one} is taken: end the program that uses it, or choose others with "npm run dev -- --port 8090 --service 4200".`,
    );
  }
}
await install();
console.log(`The app that reloads on each change opens at http://localhost:${port}.`);
await Promise.race([
  node(
    [
      'node_modules/tsx/dist/cli.mjs',
      'watch',
      '--clear-screen=false',
      'local-service/server.ts',
      '--port',
      service,
    ],
    { live: true },
  ),
  expo(['start', '--port', port], { live: true, env: { ZEMTAK_SERVICE: `http://localhost:${service}` } }),
]);
process.exit();
