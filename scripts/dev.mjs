import { expo, install, isFree, node, stop } from './common.mjs';

const SERVICE = 4100;
const PAGE = 8081;
for (const port of [SERVICE, PAGE]) {
  if (!(await isFree(port)))
    stop(`The port ${port} is taken: end the program that uses it, such as an "npm start", and try again.`);
}
await install();
console.log(
  `The reloading version opens at http://localhost:${PAGE}, the service behind it at the address below.`,
);
await Promise.race([
  node(['--import', 'tsx', '--watch-path=service', 'service/server.ts', '--port', String(SERVICE)], {
    live: true,
  }),
  expo(['start', '--web', '--port', String(PAGE)], { live: true }),
]);
process.exit();
