import { install, node } from './common.mjs';

await install();
const { code } = await node(['node_modules/prettier/bin/prettier.cjs', '--write', '--log-level=warn', '.'], {
  live: true,
});
process.exit(code);
