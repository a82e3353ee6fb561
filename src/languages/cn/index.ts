import { common } from './common';
import { dialogs } from './dialogs';
import { finder } from './finder';
import { groups } from './groups';
import { headings } from './headings';
import { inputs } from './inputs';
import { instructions } from './instructions';
import { kit } from './kit';
import { materials } from './materials';
import { payments } from './payments';
import { productDetail } from './productDetail';
import { productForm } from './productForm';
import { profile } from './profile';
import { purchases } from './purchases';
import { salesOrder } from './salesOrder';
import { signUp } from './signUp';

export default {
  ...common,
  ...finder,
  ...instructions,
  ...kit,
  ...inputs,
  ...dialogs,
  ...materials,
  ...profile,
  ...signUp,
  headings,
  payments,
  productDetail,
  productForm,
  purchases,
  salesOrder,
  ...groups,
};
