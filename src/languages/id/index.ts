import { common } from './common';
import { groups } from './groups';
import { headings } from './headings';
import { inputs } from './inputs';
import { instructions } from './instructions';
import { kit } from './kit';
import { materials } from './materials';
import { profile } from './profile';

export default {
  ...common,
  ...instructions,
  ...kit,
  ...inputs,
  ...materials,
  ...profile,
  headings,
  ...groups,
};
