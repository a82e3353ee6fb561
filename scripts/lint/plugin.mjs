import { afterAwait } from './afterAwait.mjs';
import { hermes } from './hermes.mjs';
import { imports } from './imports.mjs';
import { wholeNumbers } from './wholeNumbers.mjs';

export default {
  meta: { name: 'zemtak' },
  rules: { imports, 'after-await': afterAwait, hermes, 'whole-numbers': wholeNumbers },
};
