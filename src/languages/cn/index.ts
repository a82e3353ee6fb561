import { application } from './application';
import { common } from './common';
import { couriers } from './couriers';
import { dialogs } from './dialogs';
import { finder } from './finder';
import { partnerMenu } from './partnerMenu';
import { partnerListing } from './partnerListing';
import { foodPrice } from './foodPrice';
import { franchisor } from './franchisor';
import { groups } from './groups';
import { headings } from './headings';
import { inputs } from './inputs';
import { instructions } from './instructions';
import { kit } from './kit';
import { loyalty } from './loyalty';
import { marketplaceTools } from './marketplaceTools';
import { marketplaces } from './marketplaces';
import { materials } from './materials';
import { ordering } from './ordering';
import { packets } from './packets';
import { payments } from './payments';
import { people } from './people';
import { digitalGoods } from './digitalGoods';
import { productDetail } from './productDetail';
import { productForm } from './productForm';
import { profile } from './profile';
import { promotions } from './promotions';
import { purchases } from './purchases';
import { salesOrder } from './salesOrder';
import { shopAppBuilder } from './shopAppBuilder';
import { signUp } from './signUp';
import { stockDraft } from './stockDraft';
import { webShop } from './webShop';
import { writing } from './writing';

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
  application,
  couriers,
  digitalGoods,
  foodPrice,
  franchisor,
  headings,
  loyalty,
  marketplaceTools,
  marketplaces,
  ordering,
  partnerListing,
  packets,
  partnerMenu,
  payments,
  people,
  productDetail,
  productForm,
  promotions,
  purchases,
  salesOrder,
  shopAppBuilder,
  stockDraft,
  webShop,
  writing,
  ...groups,
};
