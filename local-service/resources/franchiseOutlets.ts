/*
 * Manages the terms between a franchisor and its outlets and works out how an outlet's revenue is
 * split by them. A `franchiseoutlet` row belongs to the franchisor and has the same id as the
 * outlet's store, which is how `showOutlet` joins the two. Orders belong to the outlet, so
 * `budgetOf` switches into its store to read them. `myFranchise` goes the other way: it starts at
 * the outlet and switches to the franchisor to find the terms. Writes of shares pass through
 * `readShares`, which checks that they total 100.
 */
import { ok } from '../engine/responses';
import { special, view, type TableRules } from '../engine/declare';
import { addDays, toDate } from '../engine/dates';
import { showNumber } from '../engine/display';
import { flag, groupBy, sum } from '../engine/lists';
import { pageOf } from '../engine/query';
import { byId, findOr404 } from '../engine/relations';
import { callIn } from '../engine/scope';
import { selectRows } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { storeUpload } from '../engine/uploads';
import { completedOrders, figures } from './dashboard';

/**
 * The parts of an outlet's revenue, in percent. `readShares` demands that they add up to 100, so
 * another name here changes what a request must send.
 */
const SHARES = ['profit_indicator', 'fix_opex_indicator', 'hpp_indicator', 'royalty_indicator'];
/**
 * `showOutlet` spreads the entry without a fallback, so a new status needs its text here first.
 */
const STATES: Record<string, [string, string]> = {
  A: ['Aktif', 'Active'],
  P: ['Diundang', 'Invited'],
  F: ['Dibekukan', 'Frozen'],
};

/**
 * Gives each share twice, as a number and, with an `f` in front of its name, as text with a
 * percent sign. It takes the current terms as well as the waiting ones in `next_month`, since both
 * hold the same fields.
 */
const shares = (terms: Row, call: Call): Row => ({
  locking_cost: terms.locking_cost,
  locking_cost_description:
    terms.locking_cost === 'D' ? call.say('Dinamis', 'Dynamic') : call.say('Statis', 'Static'),
  ...Object.fromEntries(
    SHARES.flatMap((name) => [
      [name, terms[name]],
      [`f${name}`, `${showNumber(terms[name])}%`],
    ]),
  ),
});

/** The outlet's store record combined with its franchise terms. */
export function showOutlet(terms: Row, call: Call): Row {
  const store = call.db.get('store', terms.id);
  const { city_id, state_name } = call.db.settings(store);
  // `indicator_next_month` is present only while a change is waiting, because spreading null adds
  // nothing.
  const indicator = {
    category_id: terms.category_id,
    level_id: terms.level_id,
    ...shares(terms, call),
    ...(terms.next_month && { indicator_next_month: shares(terms.next_month, call) }),
  };
  return {
    id: store.id,
    store_id: store.id,
    name: store.name,
    url_id: store.url_id,
    logo: store.logo,
    logo_md: store.logo,
    logo_xs: store.logo,
    city_id,
    city_name: store.city_name,
    state_name,
    category: byId(call, 'franchisecategory', terms.category_id)?.name ?? '',
    category_id: terms.category_id,
    status_added: terms.status_added,
    status_added_desc: call.say(...STATES[terms.status_added]!),
    indicator_update_applied_next_month: terms.next_month ? 1 : 0,
    // At the top level too, so that lists can sort by a share.
    ...Object.fromEntries(SHARES.map((name) => [name, terms[name]])),
    indicator,
  };
}

/** Excludes outlets that are still pending. */
export const outletsOf = (call: Call): Row[] =>
  call
    .rows('franchiseoutlet')
    .filter((row) => row.status_added !== 'P')
    .map((row) => call.db.get('store', row.id));

/**
 * `name` and `city_name` belong to the store and not to the terms row, so searching and sorting by
 * them depend on the expanded form.
 */
const outlet: TableRules = {
  search: ['name', 'city_name'],
  sort: 'name',
  expand: (row, call) => [showOutlet(row, call)],
};

const listOutlets = (call: Call) => {
  const { part, meta } = pageOf(selectRows('franchiseoutlet', outlet, call), call.query);
  // The summary counts waiting changes over all outlets, whatever the search or the page.
  return ok(part, {
    meta,
    summary: {
      indicator_update_applied_next_month: call.rows('franchiseoutlet').filter((row) => row.next_month)
        .length,
    },
  });
};

/**
 * A share that is missing or no number counts as 0, and a `locking_cost` other than `D` becomes
 * `S`.
 */
function readShares(call: Call, sent: Row): Row {
  const read: Row = { locking_cost: sent.locking_cost === 'D' ? 'D' : 'S' };
  for (const name of SHARES) read[name] = Number(sent[name]) || 0;
  // The tolerance absorbs rounding of decimal fractions. Shares of 40, 30, 25 and 5 pass, and
  // without the 5 the total of 95 is refused. Negative values need their own test, since 110 and
  // -10 would also make 100.
  if (Math.abs(sum(SHARES, (name) => read[name]) - 100) > 1e-6 || SHARES.some((name) => read[name] < 0))
    throw new Refusal(422, call.say('Jumlah persentase harus 100', 'The percentages must add up to 100'));
  return read;
}

/**
 * Contains only what was sent, so merging it leaves the other stored values alone. The category
 * arrives by name and the level by id.
 */
const placeOf = (call: Call, sent: Row): Row => ({
  ...(sent.category && {
    category_id: call.rows('franchisecategory').find((row) => row.name === sent.category)?.id,
  }),
  ...(sent.level_id && { level_id: Number(sent.level_id) }),
});

const addOutlet = (call: Call) => {
  const { url_outlet, indicator = {} } = call.body;
  // Looks through the stores of the whole database, since the wanted one is not the caller's.
  const store = call.db.rows('store').find((row) => row.url_id === url_outlet);
  if (!store || store.id === call.store.id)
    throw new Refusal(422, call.say('URL toko tidak ditemukan', 'There is no store with this URL'));
  // Adding an outlet sets no reference on its store, so the second test is the one that stops a
  // repeated invitation.
  if (store.franchisor_reference_id || call.rows('franchiseoutlet').some((row) => row.id === store.id))
    throw new Refusal(422, call.say('Toko sudah menjadi outlet', 'This store is an outlet already'));
  // The store's id becomes the id of the terms. The two nulls come before `placeOf`, which
  // overrides them with what was sent.
  const terms = {
    id: store.id,
    status_added: flag(indicator.freeze_store) ? 'F' : 'P',
    category_id: null,
    level_id: null,
    ...placeOf(call, indicator),
    ...readShares(call, indicator),
    next_month: null,
    accepted_time: null,
  };
  return ok(showOutlet(call.db.insert('franchiseoutlet', terms, call.store), call));
};

/** Changed shares take effect next month; everything else applies immediately. */
const changeOutlet = (call: Call) => {
  const terms = findOr404(call, 'franchiseoutlet', call.id);
  const sent = call.body.indicator ?? {};
  // Runs before the first change, so refused shares leave the terms untouched.
  const wanted = readShares(call, sent);
  // Covers `locking_cost` too. Sending the current values again counts as no change and so
  // withdraws one that is still waiting.
  const same = Object.entries(wanted).every(([name, value]) => terms[name] === value);
  Object.assign(terms, placeOf(call, sent), { next_month: same ? null : wanted });
  // Without the flag only a frozen outlet changes its status, so an open invitation stays `P`.
  if (flag(sent.freeze_store)) terms.status_added = 'F';
  else if (terms.status_added === 'F') terms.status_added = 'A';
  return ok(showOutlet(terms, call));
};

/** The outlet's revenue in a period, split according to its franchise terms. */
export function budgetOf(call: Call, terms: Row, start: string, end: string): Row {
  // The orders come from the outlet's store, but the thresholds below come from the settings of
  // `call`, which therefore has to be the franchisor's.
  const there = callIn(call.db.get('store', terms.id), call);
  const { total_total_amount: omset, total_gross_profit: earned } = figures(
    completedOrders(there, start, end),
  );
  // The budget of a share: 5 percent of a revenue of 2,000,000 is 100,000.
  const part = (share: string) => Math.round((omset * terms[share]) / 100);
  // Only the cost of goods comes from the orders: revenue 1,000,000 with a gross profit of 600,000
  // gives 400,000. Royalty counts as spent in full, fixed costs as 93 percent of their budget and
  // profit as nothing.
  const spent: Record<string, number> = {
    royalty_indicator: part('royalty_indicator'),
    hpp_indicator: omset - earned,
    fix_opex_indicator: Math.round(part('fix_opex_indicator') * 0.93),
    profit_indicator: 0,
  };
  // The order of these keys is the order of the `detail` lines.
  const names: Record<string, string> = {
    royalty_indicator: call.say('Royalti', 'Royalty'),
    hpp_indicator: call.say('HPP dan lainnya', 'COGS and others'),
    fix_opex_indicator: call.say('Biaya tetap', 'Fixed costs'),
    profit_indicator: call.say('Laba', 'Profit'),
  };
  const { loss_indicator = 10, profit_indicator = 25 } = call.settings.brand ?? {};
  // In percent of revenue. A gross profit of 600,000 on 1,000,000 with 20 percent fixed costs and
  // 5 percent royalty gives 60 - 18.6 - 5 = 36.4. Without revenue it is 0, which avoids dividing
  // by zero.
  const margin = omset
    ? (earned / omset) * 100 - terms.fix_opex_indicator * 0.93 - terms.royalty_indicator
    : 0;
  // The higher limit is tested first and both limits are inclusive. With the defaults, 25 is very
  // good, 24 is good and 9 needs attention.
  const verdict: [string, string] =
    margin >= profit_indicator
      ? ['Sangat baik', 'Very good']
      : margin >= loss_indicator
        ? ['Baik', 'Good']
        : ['Perlu perhatian', 'Needs attention'];
  const money = (amount: number) => `Rp ${showNumber(amount)}`;
  // The first three are plain numbers beside the formatted texts, so that a report can add them up
  // over several outlets.
  return {
    omset,
    royalty: part('royalty_indicator'),
    retained: part('profit_indicator'),
    summary: {
      ftotal_royalty: money(part('royalty_indicator')),
      ftotal_retained_funds: money(part('profit_indicator')),
      ftotal_amount_omset: money(omset),
      performance_description: call.say(...verdict),
    },
    detail: Object.keys(names).map((share) => ({
      budgeting_type_name: names[share],
      fpercentage: `${showNumber(terms[share])}%`,
      fbudgeting_amount: money(part(share)),
      ftransaction_amount: money(spent[share]!),
      fbalance_budgeting_amount: money(part(share) - spent[share]!),
    })),
  };
}

const brand = (call: Call): Row => {
  // The links and thresholds are stored in one flat object; what remains after the links is the
  // `indicator` of the response.
  const { link_instagram, link_tiktok, ...indicator } = call.settings.brand ?? {};
  const rows = call.rows('franchiseoutlet').map((row) => showOutlet(row, call));
  // Uses the field's name as a key in each group, so grouping by city gives `city_name`, the
  // number of outlets and the outlets themselves.
  const groups = (name: string) =>
    [...groupBy(rows, (row): string => row[name])].map(([value, detail]) => ({
      [name]: value,
      count: detail.length,
      detail,
    }));
  return {
    id: call.store.id,
    name: call.settings.name,
    logo: call.settings.logo,
    link_facebook: call.settings.link_facebook ?? '',
    link_instagram,
    link_tiktok,
    indicator,
    outlet_franchisee_by_city: groups('city_name'),
    outlet_franchisee_by_category: groups('category'),
  };
};

const saveBrand = (call: Call) => {
  const { name, link_facebook = '', link_instagram = '', link_tiktok = '' } = call.body;
  if (!name) throw new Refusal(422, call.say('Nama harus diisi', 'The name is missing'));
  // Without a new file the current logo stays.
  const logo = call.file ? storeUpload(call).url : call.settings.logo;
  Object.assign(call.settings, { name, link_facebook, logo });
  // Name and logo are kept in the settings and on the store record. `brand` reads the former and
  // outlet lists the latter, so both have to change together.
  Object.assign(call.store, { name, logo });
  // The form sends these as flat keys such as `indicator[loss_indicator]`. A missing value is
  // saved as 0, and a saved 0 is used as such: the defaults in `budgetOf` apply only to absent
  // fields.
  const indicator = Object.fromEntries(
    ['loss_indicator', 'profit_indicator', 'use_default_outlet_performance'].map((field) => [
      field,
      Number(call.body[`indicator[${field}]`]) || 0,
    ]),
  );
  call.settings.brand = { link_instagram, link_tiktok, ...indicator };
  return ok(brand(call), { message: call.say('Brand berhasil disimpan', 'The brand was saved') });
};

const ago = (call: Call, time: string | null) => {
  // Counts full months of 30 days, so 95 days are 3 months. No time, as for an invitation not yet
  // accepted, gives 0.
  const months = time
    ? Math.floor((call.db.clock().getTime() - new Date(time.replace(' ', 'T')).getTime()) / (30 * 86_400_000))
    : 0;
  return call.say(`${months} bulan`, months === 1 ? '1 month' : `${months} months`);
};

/** The franchise as seen by the current outlet. */
const myFranchise = (call: Call) => {
  const franchisor =
    call.store.franchisor_reference_id && call.db.find('store', call.store.franchisor_reference_id);
  if (!franchisor)
    throw new Refusal(404, call.say('Toko ini bukan outlet waralaba', 'This store is no franchise outlet'));
  const home = callIn(franchisor, call);
  // The terms are among the franchisor's rows, under the id of the calling store.
  const terms = findOr404(home, 'franchiseoutlet', call.store.id);
  const today = call.db.clock();
  // By default from the first of the month to today: on the 14th, adding 1 - 14 = -13 days leads
  // back to the 1st.
  const { start_date = toDate(addDays(today, 1 - today.getDate())), end_date = toDate(today) } = call.query;
  const { summary, detail } = budgetOf(home, terms, start_date, end_date);
  const { name, logo, link_facebook, link_instagram, link_tiktok } = brand(home);
  return ok({
    franchisor: { name, logo, link_facebook, link_instagram, link_tiktok },
    indicator: { ...shares(terms, call), accepted_date_human: ago(call, terms.accepted_time) },
    budgeting: { summary, detail },
  });
};

export const franchiseOutlets = [
  special('GET /franchise/outlet', listOutlets),
  special('POST /franchise/outlet', addOutlet),
  special('POST /franchise/outlet/{id}', changeOutlet),
  view('/franchise/outlet', 'franchiseoutlet', { ...outlet, writes: true }),
  view('/franchise/franchisor/category', 'franchisecategory'),
  view('/franchise/franchisor/level', 'franchiselevel'),
  special('GET /franchise/franchisor/id', (call) => ok(brand(call))),
  special('POST /franchise/franchisor/id', saveBrand),
  special('GET /franchise/outletfranchisee/id', myFranchise),
];
