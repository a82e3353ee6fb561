import { install } from './common.mjs';
import { finish, sideBySide } from './report.mjs';
import { benchTests, compilerSkips, deviceTypes, formatter, linter, unitTests, webTypes } from './steps.mjs';

await install();
await sideBySide(
  deviceTypes,
  webTypes,
  linter,
  compilerSkips,
  formatter,
  benchTests,
  unitTests('--onlyChanged', '--passWithNoTests'),
)();
finish();
