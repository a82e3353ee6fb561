import { install } from './common.mjs';
import { finish, inTurn, sideBySide } from './report.mjs';
import * as steps from './steps.mjs';

await install();
await sideBySide(
  steps.deviceTypes,
  steps.webTypes,
  steps.linter,
  steps.formatter,
  steps.unitTests(),
  steps.deviceBundles,
  steps.nativeProjects,
  inTurn(sideBySide(steps.browser, steps.webBuild), steps.journeys),
)();
finish();
