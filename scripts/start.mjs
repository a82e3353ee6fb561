import { parseArgs } from 'node:util';
import { announce, buildWeb, install, isFree, node, stop } from './common.mjs';

const { values } = parseArgs({ options: { port: { type: 'string', default: '4100' } } });
const { port } = values;
const taken = `The port ${port} is taken: end the program that uses it, or choose another one with "npm start -- --port 4200".`;
if (!(await isFree(port))) stop(taken);

await install();
const { code, output } = await announce('Preparing the browser version', buildWeb);
if (code) stop(output);
await node(['--import', 'tsx', 'local-service/server.ts', '--port', port, '--web', 'dist/web'], {
  live: true,
});
