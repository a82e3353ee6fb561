import type { Database } from '../engine/database';
import type { Row } from '../engine/types';

/** Replaces the sample values that only a merchant could have entered. A group keeps the fields not named here. */
const BLANK_SETTINGS: Row = {
  address: '',
  phone_1: '',
  email: '',
  postal_code: '',
  link_facebook: '',
  subdistrict_id: null,
  subdistrict_name: null,
  location_lat: '0.0000',
  location_lon: '0.0000',
  website_published: 0,
  stock_alert_to_emails: '',
  is_deposit_active: 0,
  on_hold_deposit_rate: 0,
  shift_start_cash: 0,
  pos_pass_key_for_discount: 0,
  pos_report_emails: '',
  auto_email_closing_sales: 0,
  tax: { tax_name: '', tax_percent: 0, service_charge_percent: 0 },
  rounding: { enable: 0 },
  twilio: { account_sid: '', auth_token: '', from_number: '', status: 'I' },
  site: { meta_keywords: '', meta_description: '', link_facebook: '', link_instagram: '', chat_whatsapp: '' },
  online: {
    whatsapp: '',
    pick_up_address: '',
    pick_up_lat: '',
    pick_up_lon: '',
    use_unique_code_checking_dinein: 0,
    unique_code_checking_dinein: '',
  },
  attendance: { location_lat: '', location_lon: '', address: '', attendance_maximimum_distance_active: 0 },
};

/** Sets up a store that a user has just created: no sample data, and its owner as the only staff. */
export function setUpNewStore(db: Database, store: Row, owner: Row) {
  db.startEmpty(store);
  const settings = db.settings(store);
  for (const [name, blank] of Object.entries(BLANK_SETTINGS))
    settings[name] = blank && typeof blank === 'object' ? { ...settings[name], ...blank } : blank;
  db.insert('membership', { user_id: owner.id, store_id: store.id, role_id: 'OW' });
  const { name, email, mobile, photo } = owner;
  db.insert('staff', { name, email, mobile, photo, role_id: 'OW', code: '1001', is_server: 0 }, store);
}
