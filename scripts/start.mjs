import { parseArgs } from 'node:util';
import { buildWeb, install, isFree, node, stop } from './common.mjs';

const { values } = parseArgs({ options: { port: { type: 'string', default: '4100' } } });
const { port } = values;
const taken = `The port ${port} is taken: end the program that uses it, or choose another one with "npm start -- --port 4200".`;
if (!(await isFree(port))) stop(taken);

await install();
console.log('Preparing the browser version …');
const { code } = await buildWeb({ live: true });
if (code) stop('The browser version could not be built: the lines above say why.');
await node(['--import', 'tsx', 'local-service/server.ts', '--port', port, '--web', 'dist/web'], {
  live: true,
});
