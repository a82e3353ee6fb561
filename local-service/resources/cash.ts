/*
 * Keeps the store's income and expense entries together with their types and attached files. New
 * entries arrive as flat form fields, which are first split into files and plain fields and then
 * completed with a number, a staff name and attachment records. Later changes to attachments go
 * through their own routes, which work on the attachment list held by the entry.
 */
import { ok } from '../engine/responses';
import { special, table, type TableRules } from '../engine/declare';
import { byId, findOr404 } from '../engine/relations';
import type { Row } from '../engine/types';
import { storeUpload, OWN_ORIGIN } from '../engine/uploads';
import { attach, detach, nextLineId } from './paperwork';

/** The form names its files "file[0][file_name]", "file[0][is_image]" and so on. */
function filesOf(body: Row): { files: Row[]; fields: Row } {
  const files: Row[] = [];
  const fields: Row = {};
  // A key such as "file[0][is_image]" sets is_image on files[0], while other keys become plain
  // fields. Form data has no null, so the text "null" is turned into a real one.
  for (const [key, value] of Object.entries(body)) {
    const part = /^file\[(\d+)\]\[(\w+)\]$/.exec(key);
    if (part) (files[Number(part[1])] ??= {})[part[2]!] = value;
    else fields[key] = value === 'null' ? null : value;
  }
  // Numbers in the form may skip, for example 0 and 2, which leaves a hole in the array that must
  // not become an attachment.
  return { files: files.filter(Boolean), fields };
}

const entry: TableRules = {
  search: ['trans_no', 'trans_type_name', 'notes', 'user_name'],
  date: 'trans_date',
  sort: '-trans_date',
  // Dates are compared as text. A day with a time sorts after the bare day, so the start works as
  // it is, but the end needs the time cut off or entries on the last day would drop out.
  where: ({ trans_date }, { query: { start_trans_date: from, end_trans_date: to } }) =>
    (!from || trans_date >= from) && (!to || trans_date.slice(0, 10) <= to),
  // The current name of the type wins over the one stored on the entry, which serves when the type
  // cannot be found.
  show: (row, call) => ({
    trans_type_name:
      byId(call, 'inextranstype', Number(row.trans_type_id))?.name ?? row.trans_type_name ?? '',
    franchisor_budgeting_type_name:
      {
        O: call.say('Biaya tetap', 'Fixed costs'),
        H: call.say('HPP', 'COGS'),
        L: call.say('Lainnya', 'Others'),
      }[row.franchisor_budgeting_type_id as string] ?? '',
    trans_time: row.trans_date.slice(11),
    trans_time_only: row.trans_date.slice(11, 16),
  }),
  read: (body, call, before) => {
    const { files, fields } = filesOf(body);
    // An amount that was not sent stays absent instead of turning into 0, while text that is not a
    // number does become 0.
    const amount = 'amount' in fields ? { amount: Number(fields.amount) || 0 } : {};
    // The number, staff name and attachments below are made for a new entry only.
    if (before) return { ...fields, ...amount };
    const attachment = files.map((file) => {
      const url = `${OWN_ORIGIN}/uploads/${file.file}`;
      return {
        id: nextLineId(call),
        ...file,
        is_image: Number(file.is_image),
        photo_lg: url,
        ...(Number(file.is_image) ? {} : { pdf_document: url }),
      };
    });
    const staff = call.rows('staff').find((row) => String(row.id) === String(fields.user_id));
    // The number follows the count of entries: with 4 present, the next is KAS-1005. The staff
    // name and attachments come after the sent fields and so overrule them.
    return {
      trans_no: `KAS-${1001 + call.rows('inextrans').length}`,
      notes: '',
      ...fields,
      ...amount,
      user_name: staff?.name ?? call.user.name,
      attachment,
    };
  },
};

export const cash = [
  table('/inextrans', entry),
  table('/inextranstype', { sort: '-id' }),
  special('POST /inextrans/attachment/upload', (call) => ok([storeUpload(call)])),
  special('POST /inextrans/attachment/update', (call) => {
    // The entry is found through the id of the old file, so this lookup has to come before detach
    // is called.
    const rows = call.rows('inextrans');
    const owner = rows.find((row) => row.attachment.some((file: Row) => String(file.id) === call.id));
    detach(call, rows);
    return ok(attach(call, owner!));
  }),
  special('POST /account/inex/attachment', (call) =>
    ok(attach(call, findOr404(call, 'inextrans', call.body.inex_id)), { succed: 1 }),
  ),
  special('DELETE /account/inex/attachment/{id}', (call) => {
    detach(call, call.rows('inextrans'));
    return ok({});
  }),
];
