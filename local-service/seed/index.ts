import { Database, type DomainSeed } from '../engine/database';
import { cash } from './cash';
import { catalogue } from './catalogue';
import { customers } from './customers';
import { foodDelivery } from './foodDelivery';
import { franchise } from './franchise';
import { home } from './home';
import { inventory } from './inventory';
import { marketplaces } from './marketplaces';
import { messages } from './messages';
import { mobileStore } from './mobileStore';
import { onlineOrder } from './onlineOrder';
import { payments } from './payments';
import { posSettings } from './posSettings';
import { ppob } from './ppob';
import { promotions } from './promotions';
import { purchasing } from './purchases';
import { regions } from './regions';
import { sales } from './sales';
import { shipping } from './shipping';
import { staff } from './staff';
import { stores } from './stores';
import { users } from './users';
import { website } from './website';

const domains: DomainSeed[] = [
  cash,
  catalogue,
  customers,
  foodDelivery,
  franchise,
  home,
  inventory,
  marketplaces,
  messages,
  mobileStore,
  onlineOrder,
  payments,
  posSettings,
  ppob,
  promotions,
  purchasing,
  regions,
  sales,
  shipping,
  staff,
  stores,
  users,
  website,
];

/** What the service sets up for every store: defaults and catalogues, nothing that a merchant has entered. */
const STARTER_TABLES = `
  rights account accountgroup accountmain storeuom pospaymentmodes satisfactionmeasures emailnotify smsnotify
  thirdparty ojekonlinemarking ppobservice grabperiod online/workinghours online/reservationtimes
  online/delieverytimes
`
  .trim()
  .split(/\s+/);

/** Records of other kinds with the same ids would hide a mix-up. */
const IDS_AFTER = {
  discountsales: 20,
  'promosi-pos': 40,
  mobilenav: 20,
  paymentmodes: 40,
  lookbookgroup: 20,
  article: 20,
  testimonial: 20,
};

/** Creates the sample database. Pass `today` to freeze its clock. */
export function seed(today?: Date): Database {
  return new Database(domains, () => (today ? new Date(today) : new Date()), STARTER_TABLES, IDS_AFTER);
}
