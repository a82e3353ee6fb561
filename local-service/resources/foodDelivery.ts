/*
 * Declares the endpoints of a food delivery integration: applications to third-party services,
 * opening times, menu sections, add-ons and campaigns. Handlers look up the store's rows through
 * `call` and mostly change them in place, so there is no separate save step after an edit. Opening
 * times live inside the `grabperiod` row of their day; sections and campaigns refer to them by
 * `time_id`. Deleting, renaming and sorting go through shared helpers that are told which arrays
 * to work on. Many writes answer with the row or listing they changed, in the shape the matching
 * read returns.
 */
import { ok } from '../engine/responses';
import { alias, special, view, type TableRules } from '../engine/declare';
import { showNumber } from '../engine/display';
import { flag, idList } from '../engine/lists';
import { pageOf, sortRows } from '../engine/query';
import { byId, grouped, findOr404 } from '../engine/relations';
import { pickFields } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { storeUpload } from '../engine/uploads';
import { PARTNERS } from '../seed/foodDelivery';
import {
  addons,
  categories,
  categoryFor,
  goods,
  listing,
  menus,
  periods,
  saveMenu,
  showDays,
  showMenu,
} from './deliveryMenu';
import { removeFrom, rename, resort } from './menuEdits';
import { nextLineId } from './paperwork';

/**
 * Indonesian and English text by activation status. `R` and `3` read the same, and `registry`
 * falls back to `P` for a status without an entry here.
 */
const LABELS: Record<string, [string, string]> = {
  A: ['Aktif', 'Active'],
  P: ['Diproses', 'In process'],
  R: ['Ditolak', 'Rejected'],
  3: ['Ditolak', 'Rejected'],
  X: ['Dibatalkan', 'Canceled'],
};

/** All third-party services by group, each with the store's activation status. */
const registry = (call: Call) =>
  ok(
    Object.entries(PARTNERS).map(([id, [indonesian, english]], index) => ({
      id: Number(id),
      name: call.say(indonesian, english),
      view_sort: index + 1,
      thirdparty_items: (grouped(call, 'thirdparty', 'group').get(Number(id)) ?? []).map((item) => ({
        ...item,
        main_store: call
          .rows('activation')
          .filter((row) => row.thirdparty_service_item_id === item.id)
          .map((row) => ({
            ...row,
            status_label: call.say(...(LABELS[row.activation_status] ?? LABELS.P!)),
            jumlah_product: item.id === 9 ? menus(call).length : 0,
          })),
      })),
    })),
    { meta: {} },
  );

/** Submits an application for review; a rejected one can be resubmitted. */
export function apply(call: Call, item: number): Row {
  // The first three are taken out so that `fields` holds the plain form values. Within this
  // function `periods` is the request's list and hides the imported function of the same name.
  const { documents = {}, periods = [], activation_id, ...fields } = call.body;
  // Whatever is left after the owner's four values counts as address, so a new form field ends up
  // in `store_address` unless it is taken out here.
  const { email, owner_name, owner_phone_number, store_name, ...address } = fields;
  // Names of province, city and district are stored beside their ids, so the document can be read
  // without further lookups. An id that matches nothing leaves its name undefined.
  const document = {
    ...documents,
    owner: { email, owner_name, owner_phone_number, store_name },
    store_address: {
      ...address,
      rt: address.owner_rt_number,
      rw: address.owner_rw_number,
      province_name: byId(call, 'state', address.province_id)?.name,
      city_name: byId(call, 'city', address.city_id)?.city,
      district_id: address.subdistrict_id,
      district_name: byId(call, 'district', address.subdistrict_id)?.name,
    },
  };
  const known = byId(call, 'activation', activation_id);
  // Both branches below use this state. It puts the application back to `P` and clears the two
  // decision dates, so a resubmission keeps no trace of the earlier answer. Times that arrive with
  // an id keep it; the others get a new one.
  const state = {
    thirdparty_service_item_id: item,
    store_id: call.store.id,
    status: 1,
    activation_status: 'P',
    requested_date: call.db.now(),
    approved_date: null,
    rejected_date: null,
    is_notif: 0,
    document,
    periods: (periods as Row[]).map(({ day, type, days = [] }) => ({
      day: Number(day),
      period_type: Number(type),
      times: days.map(({ id, ...time }: Row) => ({ ...time, time_id: id ?? nextLineId(call) })),
    })),
    fields,
  };
  // The state carries no `id`, so a resubmitted row keeps its own and links to it stay valid.
  return known ? Object.assign(known, state) : call.db.insert('activation', state, call.store);
}

/**
 * Serves both the period and the time endpoint. It updates times whose id is known and adds the
 * rest; times missing from the request stay, since removing one has its own endpoint. Each day
 * that is sent must already have a `grabperiod` row.
 */
const savePeriods = (call: Call) => {
  for (const { day, type, days } of (call.body.periods ?? []) as Row[]) {
    const row = call.rows('grabperiod').find((entry) => entry.day === Number(day))!;
    row.period_type = Number(type);
    for (const { id, start_time, end_time } of (days ?? []) as Row[]) {
      // A time sent without an id gives `NaN`, which equals nothing, so it is added as a new one.
      const known = row.times.find((time: Row) => time.time_id === Number(id));
      if (known) Object.assign(known, { start_time, end_time });
      else row.times.push({ time_id: nextLineId(call), start_time, end_time });
    }
  }
  return ok(periods(call));
};

/** An opening period belongs to at most one section. */
function takeTimes(call: Call, section: Row, wanted: unknown) {
  // Converted to numbers because `includes` compares strictly: the text '4' would not match a
  // stored 4.
  const times = idList(wanted).map(Number);
  const taken = call.rows('grabsection').find((row) => row.times.some((id: number) => times.includes(id)));
  if (taken && taken !== section) {
    throw new Refusal(
      422,
      call.say(`Jam ini sudah dipakai ${taken.name}`, `${taken.name} already uses these hours`),
    );
  }
  // Adds to the section's times and never removes one. The set drops repeats: [1, 2] with 2 and 3
  // wanted gives [1, 2, 3].
  section.times = [...new Set([...section.times, ...times])];
}

/**
 * The times are claimed before the insert, so a refusal leaves no half-made section behind. The
 * draft is not in the table yet, which means that a wanted time held by an existing section leads
 * to the refusal. The category is attached last because it needs the inserted row.
 */
const newSection = (call: Call) => {
  const section: Row = { name: call.body.name, times: [], categories: [] };
  takeTimes(call, section, call.body.periods);
  const row = call.db.insert('grabsection', section, call.store);
  if (call.body.category) categoryFor(call, row, call.body.category);
  return ok(row);
};

/**
 * Returns the groups' own arrays, not copies, so that a helper working on them changes the stored
 * items. Callers that need the items themselves flatten the result.
 */
const addonItems = (call: Call): Row[][] => call.rows('grabaddon').map((group) => group.addon_items);

/**
 * `read` turns a request into the stored campaign and `show` turns the stored campaign into the
 * response. Stored are only ids of menus and times; their details are looked up on each display.
 */
const campaign: TableRules = {
  sort: '-id',
  // Filtering starts from the current menus, so the id of a deleted menu simply drops out. An
  // empty `time_ids` means no restriction, and each day then shows all its times.
  show: (row, call) => ({
    item_ids: undefined,
    disc_scope_items: menus(call)
      .filter((menu) => row.item_ids.includes(menu.id))
      .map((menu) => showMenu(call, menu)),
    fmin_order_amount: showNumber(row.min_order_amount),
    periods: periods(call).map((day) => ({
      day: day.day,
      fday: day.fday,
      period_type: day.period_type,
      periods: day.times.filter((time: Row) => !row.time_ids.length || row.time_ids.includes(time.time_id)),
    })),
  }),
  // `periods` has two meanings here. With `is_all_periods` it lists days, which are expanded to
  // the ids of their times: days 1 and 2 give each time of those two days, and no days at all give
  // the times of the whole week on record. Otherwise it already lists time ids. The expansion
  // happens on saving, so times added later are not part of the campaign.
  read: ({ disc_items, periods: chosen, is_all_periods, ...fields }, call, before) => {
    const days = idList(chosen).map(Number);
    const times = flag(is_all_periods)
      ? call
          .rows('grabperiod')
          .filter((row) => !days.length || days.includes(row.day))
          .flatMap((row) => row.times.map((time: Row) => time.time_id))
      : days;
    // '0' is a campaign whose end has passed, '1' one that has not begun and '2' one in between.
    // The end is tested first, and the value is fixed at the time of saving.
    const status = fields.end_time < call.db.now() ? '0' : fields.start_time > call.db.now() ? '1' : '2';
    return {
      ...before,
      ...fields,
      item_ids: idList(disc_items).map(Number),
      time_ids: times,
      camp_status_id: status,
    };
  },
};

/**
 * One flag decides all three settings, so resuming also clears the duration and the start of the
 * pause.
 */
const paused = (call: Call) => {
  const { is_pause, duration_pause = '' } = call.body;
  Object.assign(call.settings.grab, {
    isPause: flag(is_pause),
    duration_pause: flag(is_pause) ? duration_pause : '',
    pause_start_date: flag(is_pause) ? call.db.now() : null,
  });
  return ok(listing(call));
};

/**
 * Fields of the short menu list. `alias_name` has to stay, because the endpoint searches the
 * reduced rows by it.
 */
const SHORT_ITEM = ['id', 'alias_name', 'falias_price', 'detail'];

/** A page of the rows whose `name` contains the text. */
function find(call: Call, rows: Row[], name: string, text = '') {
  // Filtering comes before paging, so the page information describes the matches and not the whole
  // list. Case is ignored and an empty text matches each row.
  const { part, meta } = pageOf(
    rows.filter((row) => row[name].toLowerCase().includes(text.toLowerCase())),
    call.query,
  );
  return ok(part, { meta });
}

/**
 * The helpers get functions instead of arrays, because the rows are known only when a call, and
 * with it a store, is there. Several paths share one handler: three save a menu and two save
 * periods.
 */
export const foodDelivery = [
  special('GET /thirdparty-bystore', registry),
  special('GET /thirdparty-activation/{id}', (call) => {
    // The spread makes a copy, so the display form of the periods reaches the response without
    // replacing the stored one.
    const row = findOr404(call, 'activation', call.id);
    return ok({ ...row, periods: showDays(call, row.periods) });
  }),
  special('POST /thirdparty-activation', (call) =>
    ok(apply(call, Number(call.body.thirdparty_service_item_id) || 9)),
  ),
  special('POST /activation/service/upload', (call) => ok([storeUpload(call)])),
  special('POST /gf-upt-notif', (call) => {
    findOr404(call, 'activation', call.body.activation_id).is_notif = flag(call.body.status);
    return ok({});
  }),

  special('GET /grabfood-store', (call) => ok(listing(call))),
  special('POST /grabfood-req-update', (call) => {
    // This request changes nothing but the log; the newest entry goes to the front.
    call
      .rows('grablog')
      .unshift({ id: nextLineId(call), user_name: call.user.name, action_time: call.db.now() });
    return ok(listing(call));
  }),
  view('/grabfood-logs', 'grablog', { sort: '-action_time' }),
  special('PUT /grabfood-upt-pause', paused),

  special('GET /grabfood-period-bystore', (call) => ok(periods(call))),
  special('PUT /grabfood-upt-period', savePeriods),
  special('PUT /grabfood-upt-time', savePeriods),
  special('POST /grabfood-new-time', (call) => {
    // The same claim as for a new section, but for one that exists, whose own times are no
    // conflict.
    const section = findOr404(call, 'grabsection', call.body.group_id);
    takeTimes(call, section, call.body.periods);
    return ok(section);
  }),
  special(
    'DELETE /grabfood-rm-period/{id}',
    removeFrom(
      (call) =>
        [...call.rows('grabperiod'), ...call.rows('activation').flatMap((row) => row.periods)].map(
          (row) => row.times,
        ),
      'time_id',
    ),
  ),
  special('DELETE /grabfood-rm-day/{id}', (call) => {
    // Only the type of the day is reset. Its times stay, so saving the day with another type
    // brings them back.
    findOr404(call, 'grabperiod', call.id).period_type = 0;
    return ok({});
  }),
  special('DELETE /grabfood-rm-group-period/{id}/{id}', (call) => {
    // The path holds two ids, first the section and then the time. Only the link is removed; the
    // time itself remains in its day. Path parts are text, hence the conversion before comparing.
    const section = findOr404(call, 'grabsection', call.rest[0]);
    section.times = section.times.filter((time: number) => String(time) !== call.rest[1]);
    return ok({});
  }),
  special('POST /grabfood-save-sectiontime', newSection),

  view('/grabfood-categories', 'productgroup', { search: ['name'] }),
  special('GET /grabfood-products', (call) => find(call, goods(call), 'name', call.query.search_text)),
  special('POST /grabfood-save-categories', (call) =>
    ok(
      categoryFor(
        call,
        findOr404(call, 'grabsection', call.body.group_id ?? call.body.section_id),
        call.body.category ?? call.body,
      ),
    ),
  ),
  special('POST /grabfood-save-partial', saveMenu),
  special('POST /grabfood-save-menu-item', saveMenu),
  special('PUT /grabfood-upt-menu', saveMenu),
  special('PUT /grabfood-upt-category/{id}', rename(categories)),
  special(
    'PUT /grabfood-upt-group/{id}',
    rename((call) => call.rows('grabsection')),
  ),
  special(
    'DELETE /grabfood-rm-menu/{id}',
    removeFrom((call) => categories(call).map((category) => category.menus)),
  ),
  special(
    'DELETE /grabfood-rm-category/{id}',
    removeFrom((call) => call.rows('grabsection').map((section) => section.categories)),
  ),
  special(
    'DELETE /grabfood-rm-group/{id}',
    removeFrom((call) => [call.rows('grabsection')]),
  ),
  special(
    'POST /grabfood-categories-sort',
    resort((call) => call.rows('grabsection').map((section) => section.categories)),
  ),
  special(
    'POST /grabfood-menu-sort',
    resort((call) => categories(call).map((category) => category.menus)),
  ),
  special('GET /grabfood-menu-bystore', (call) => ok(menus(call).map((menu) => showMenu(call, menu)))),
  special('GET /grabfood-min-menu-bystore', (call) =>
    find(
      call,
      menus(call).map((menu) => pickFields(SHORT_ITEM, showMenu(call, menu))),
      'alias_name',
      call.query.search,
    ),
  ),

  special('GET /grabfood-addon-bystore', (call) => {
    // Sorted before paging, so the order runs across pages and not just within one.
    const { part, meta } = pageOf(sortRows(addons(call), call.query), call.query);
    return ok(part, { meta });
  }),
  view('/grabfood-origin-addon', 'productaddon', { search: ['name'] }),
  special('POST /grabfood-addon', (call) => {
    // `must_be_selected` is stored under another name and `store_grabfood_id` is dropped, as the
    // row is inserted for the calling store anyway. The new group goes last: with two groups
    // present it gets `view_sort` 3.
    const { must_be_selected, store_grabfood_id: _store, ...fields } = call.body;
    return ok(
      call.db.insert(
        'grabaddon',
        {
          ...fields,
          is_must_selected: flag(must_be_selected),
          is_available: 1,
          view_sort: call.rows('grabaddon').length + 1,
          addon_items: [],
        },
        call.store,
      ),
    );
  }),
  special(
    'DELETE /grabfood-addon/{id}',
    removeFrom((call) => [call.rows('grabaddon')]),
  ),
  special('POST /grabfood-addon-item', (call) => {
    const group = findOr404(call, 'grabaddon', call.body.menu_addon_id);
    for (const item of (call.body.addon_item ?? []) as Row[]) {
      // For an add-on the store knows, name and price come from its own record; the request's name
      // serves only as a fallback.
      const own = byId(call, 'productaddon', item.id);
      // The alias price is the one sent, else the add-on's own price, else 0. With an own price of
      // 3000 and none sent it becomes 3000; a sent value that is no number becomes 0. `view_sort`
      // grows with each push, so the items keep the order of the request.
      group.addon_items.push({
        id: nextLineId(call),
        name: own?.name ?? item.name,
        price: own?.price ?? 0,
        alias_price: Number(item.alias_price ?? own?.price) || 0,
        origin_qty: '100',
        is_available: 1,
        view_sort: group.addon_items.length + 1,
      });
    }
    return ok(group);
  }),
  special('DELETE /grabfood-addon-item/{id}', removeFrom(addonItems)),
  special(
    'PUT /grabfood-upt-addon/{id}',
    rename((call) => call.rows('grabaddon')),
  ),
  special(
    'PUT /grabfood-upt-addon-item/{id}',
    rename((call) => addonItems(call).flat()),
  ),
  special(
    'POST /grabfood-addon-sort',
    resort((call) => [call.rows('grabaddon')]),
  ),
  special('POST /grabfood-addon-item-sort', resort(addonItems)),

  view('/grabfood-campaign-bystore', 'grabcampaign', campaign),
  alias('/grabfood-save-campaign', '/grabfood-campaign-bystore', 'create'),
  alias('/grabfood-upt-campaign', '/grabfood-campaign-bystore', 'update'),
  alias('/grabfood-rm-campaign', '/grabfood-campaign-bystore', 'remove'),
];
