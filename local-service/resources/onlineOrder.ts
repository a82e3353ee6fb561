/*
 * Serves the settings of online ordering: general settings, weekly schedules, terms, table layouts
 * and the QR codes leading to the order page. Settings are kept in records on call.settings,
 * schedules and layouts in tables. The order link stored in the online settings is the base of the
 * table and menu codes, and qrCode turns the chosen address into a picture or a preview.
 */
import { ok } from '../engine/responses';
import { settings, special, table, view, type TableRules } from '../engine/declare';
import { idList } from '../engine/lists';
import { findOr404 } from '../engine/relations';
import { listRows } from '../engine/tables';
import type { Call, Row, ServiceResponse } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { BANNER, qrPicture } from '../files/qrCode';
import { dayName } from './deliveryMenu';

const shown = (record: Row, call: Call): Row => {
  const theme = call.db.find('online/color', record.online_color_id);
  return {
    ...record,
    timezone: call.db.find('timezone', record.timezone_id) ?? null,
    online_color_name: theme?.name ?? '',
    online_color: theme?.color ?? '',
  };
};

/** A courier is sent as a one-element list; the other couriers are kept. */
const saveSettings = (call: Call) => {
  const record = call.settings.online;
  // courier is taken out first because Object.assign would replace the whole stored list with the
  // one that was sent.
  const { courier, ...fields } = call.body;
  Object.assign(record, fields);
  for (const entry of (courier ?? []) as Row[]) {
    // An entry matches by id or by name and is merged over the stored courier, so fields it omits
    // survive. One that matches nothing is ignored.
    const place = record.courier.findIndex(
      (row: Row) => row.id === entry.id || row.courier_online_name === entry.courier_online_name,
    );
    if (place >= 0) record.courier[place] = { ...record.courier[place], ...entry };
  }
  return ok(shown({ id: call.store.id, ...record }, call));
};

const short = (time: string | undefined) => time?.slice(0, 5) ?? '';

/** A weekly schedule; each save updates one day. */
const schedule = (path: string, key: string) => {
  const rules: TableRules = {
    perPage: 7,
    // day_id 1 becomes 2 and day_id 7 becomes 1, which shifts the week to a numbering where Sunday
    // is 1.
    show: (row, call) => ({
      // These weeks begin on Monday.
      day_name: dayName(call, (row.day_id % 7) + 1),
      times: row.times.map((time: Row) => ({
        ...time,
        ...('time' in time
          ? { ftime: short(time.time) }
          : { fstart_time: short(time.start_time), fend_time: short(time.end_time) }),
      })),
    }),
  };
  return [
    view(path, path.slice(1), rules),
    special(`PUT ${path}`, (call) => {
      for (const day of (call.body[key] ?? []) as Row[]) {
        const row = call.rows(path.slice(1)).find((entry) => String(entry.day_id) === String(day.day_id));
        // Leaving out times keeps the stored ones, while enabled is written as sent. A day that is
        // not in the table is skipped.
        if (row) Object.assign(row, { enabled: day.enabled, times: day.times ?? row.times });
      }
      return listRows(path.slice(1), rules, call);
    }),
  ];
};

const SHAPES: Record<string, [number, number]> = { L: [960, 640], P: [640, 960], S: [720, 720] };

/** The URL as a QR code, plain or on a banner; previews get it encoded as text. */
function qrCode(call: Call, address: string): ServiceResponse {
  const asked = { ...call.query, ...call.body };
  // Without type_baner 2 and a known orientation the size is 480 by 480. That exact size also
  // means no banner, so the square shape S, at 720, still gets one.
  const [width, height] = (String(asked.type_baner) === '2' && SHAPES[asked.type_orientation]) || [480, 480];
  const bytes = qrPicture(address, width, height, width === height && width === 480 ? undefined : BANNER);
  if (String(asked.is_preview) === '1')
    return ok({ base64: `data:image/png;base64,${bytes.toString('base64')}` });
  return { status: 200, bytes, contentType: 'image/png', fileName: 'qrcode.png' };
}

const orderLink = (call: Call) => call.body.custom_text || call.settings.online.link_order;

/**
 * The name is escaped for use in a query, so "Meja 1" gives ?table=Meja%201.
 */
const tableLink = (call: Call, name: string) =>
  `${call.settings.online.link_order}?table=${encodeURIComponent(name)}`;

const tableCode = (call: Call) => {
  const items: Row[] = call.rows('posrestolayout').flatMap((layout) => layout.items);
  // An id not found in the layouts is used as the table name itself.
  return qrCode(call, tableLink(call, items.find((item) => String(item.id) === call.id)?.name ?? call.id));
};

/** Sample QR code images, one per layout. */
const samples = (call: Call, name: string) => {
  // The link is encoded twice, so after one decoding of the path it is still escaped and its
  // slashes do not split it.
  const address = `${OWN_ORIGIN}/pictures/code/${encodeURIComponent(encodeURIComponent(tableLink(call, name)))}.png`;
  return {
    qrcode: address,
    potrait: `${address}?banner=1&width=320&height=480`,
    landscape: `${address}?banner=1&width=480&height=320`,
    square: `${address}?banner=1`,
  };
};

export const onlineOrder = [
  settings('/online/settings', 'online', { show: shown }),
  special('PUT /online/settings', saveSettings),
  settings('/online/services', 'onlineServices'),
  settings('/online/delievery', 'onlineDelivery'),
  settings('/online/reservation', 'onlineReservation'),
  special('GET /online/termconditions', (call) =>
    ok({
      content: '<p>Ketentuan layanan pesanan online Zemtak.</p>',
      accepted: call.settings.onlineTerms.accepted,
    }),
  ),
  special('GET /online/termconditions/accepts', (call) => {
    // This GET writes: it records the acceptance that the plain termconditions endpoint reports.
    call.settings.onlineTerms.accepted = 1;
    return ok({ accepted: 1 }, { message: call.say('Ketentuan disetujui', 'Terms accepted') });
  }),
  table('/timezone'),
  table('/online/color'),
  ...schedule('/online/workinghours', 'workinghours'),
  ...schedule('/online/reservationtimes', 'reservation'),
  ...schedule('/online/delieverytimes', 'delivery'),
  table('/online/closingdate', { sort: 'start_date' }),
  view('/online/settings/dinein/layout', 'posrestolayout'),
  special('GET /online/settings/dinein/layoutitems', (call) => {
    // An unknown layout id fails the request through findOr404; without the parameter the items of
    // every layout are listed.
    const layouts = call.query.resto_layout_id
      ? idList(call.query.resto_layout_id).map((id) => findOr404(call, 'posrestolayout', id))
      : call.rows('posrestolayout');
    const items = layouts.flatMap((layout) =>
      layout.items.map((item: Row) => ({
        ...item,
        resto_layout_id: layout.id,
        url_sample_banner: samples(call, item.name),
      })),
    );
    return ok(items, {
      meta: { current_page: 1, last_page: 1, total: items.length, ftotal: String(items.length) },
    });
  }),
  special('POST /online/settings/dinein/layoutitems/downloadbanner/{id}', tableCode),
  special('GET /online/settings/dinein/layoutitems/downloadbanner/{id}', tableCode),
  special('GET /online/settings/dinein/bookmenu-qrcode', (call) =>
    qrCode(call, `${call.settings.online.link_order}/menu`),
  ),
  special('GET /online/settings/banner', (call) =>
    qrCode({ ...call, query: { type_baner: '2', type_orientation: 'L', ...call.query } }, orderLink(call)),
  ),
  special('GET /online/settings/urlqrcode', (call) => qrCode(call, orderLink(call))),
  special('POST /online/settings/urlqrcode', (call) => qrCode(call, orderLink(call))),
];
