import { withGroups } from '../withGroups';
import { common } from './common';
import * as groups from './groups';
import { inputs } from './inputs';
import { instructions } from './instructions';
import { kit } from './kit';
import { materials } from './materials';
import { signUp } from './signUp';

export default withGroups(
  {
    ...common,
    ...instructions,
    ...kit,
    ...inputs,
    ...materials,
    ...signUp,
  },
  groups,
);
