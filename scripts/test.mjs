import { install } from './common.mjs';
import { finish, sideBySide } from './report.mjs';
import * as steps from './steps.mjs';

await install();
const [canBrowse] = await Promise.all([
  sideBySide(steps.browser, steps.webBuild)(),
  steps.deviceTypes(),
  steps.webTypes(),
  steps.linter(),
  steps.compilerSkips(),
  steps.formatter(),
  steps.benchTests(),
  steps.nativeProjects(),
]);
// The unit tests use every core and some are timing-sensitive, so they run on their own.
await steps.unitTests()();
await Promise.all([steps.deviceBundles(), steps.deviceTests(), canBrowse && steps.journeys()]);
finish();
