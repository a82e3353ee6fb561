import { install } from './common.mjs';
import { finish, sideBySide } from './report.mjs';
import { deviceTypes, linter, unitTests, webTypes } from './steps.mjs';

await install();
await sideBySide(deviceTypes, webTypes, linter, unitTests('--onlyChanged', '--passWithNoTests'))();
finish();
