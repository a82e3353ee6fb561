import { common } from './common';
import { groups } from './groups';
import { instructions } from './instructions';
import { kit } from './kit';

export default { ...common, ...instructions, ...kit, ...groups };
