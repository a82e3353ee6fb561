import { install } from './common.mjs';
import { finish, sideBySide } from './report.mjs';
import * as steps from './steps.mjs';

await install();
const [canBrowse] = await Promise.all([
  sideBySide(steps.browser, steps.webBuild)(),
  steps.deviceTypes(),
  steps.webTypes(),
  steps.linter(),
  steps.formatter(),
  steps.deviceBundles(),
  steps.deviceTests(),
  steps.nativeProjects(),
]);
// These tests use all processors themselves, and some of them watch the time.
await steps.unitTests()();
if (canBrowse) await steps.journeys();
finish();
