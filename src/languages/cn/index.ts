import { withGroups } from '../withGroups';
import { common } from './common';
import { dialogs } from './dialogs';
import { finder } from './finder';
import * as groups from './groups';
import { inputs } from './inputs';
import { instructions } from './instructions';
import { kit } from './kit';
import { materials } from './materials';
import { profile } from './profile';
import { signUp } from './signUp';

export { countForms } from './countForms';

export default withGroups(
  {
    ...common,
    ...finder,
    ...instructions,
    ...kit,
    ...inputs,
    ...dialogs,
    ...materials,
    ...profile,
    ...signUp,
  },
  groups,
);
