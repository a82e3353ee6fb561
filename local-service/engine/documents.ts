/*
 * Turns rows into a downloadable PDF or Excel file. sendDocument handles a list and sendRecord a
 * single record; both end in sendSheet, which takes a title, column headings and rows of values
 * and picks the format and file name. For lists, a table's own `document` rule takes precedence
 * over the layout of plainSheet.
 */
import { report } from '../files/pdf';
import { workbook } from '../files/xlsx';
import type { Sheet, TableRules } from './declare';
import type { Call, Row, ServiceResponse } from './types';

const XLSX = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';

/** The default export layout for tables without a `document` rule. */
function plainSheet(rows: Row[], title: string): Sheet {
  // The last alternative hides formatted copies: `ftotal_amount` is dropped, but `ftotal` stays,
  // because an underscore must follow the letters.
  const hidden = /^(id|password)$|_id$|_(xs|sm|md|lg)$|^is_|^f(?=[a-z]+_)/;
  // The first row alone decides the columns. With no rows, the sheet still gets one heading,
  // `data`.
  const columns = Object.keys(rows[0] ?? { data: '' })
    .filter((name) => typeof rows[0]?.[name] !== 'object' && !hidden.test(name))
    .slice(0, 10);
  return {
    title,
    columns: columns.map((name) => name.replaceAll('_', ' ')),
    rows: rows.map((row) => columns.map((name) => row[name] ?? '')),
  };
}

/** Exports one record: its line items, or its fields if it has none. */
export function sendRecord(record: Row, call: Call): ServiceResponse {
  // An empty array does not count as line items, so a record with no other array is exported by
  // its fields.
  const lines = Object.values(record).find(
    (value): value is Row[] => Array.isArray(value) && value.length > 0 && typeof value[0] === 'object',
  );
  const title = String(
    record.order_no ?? record.purchase_no ?? record.return_no ?? record.trans_no ?? record.name ?? record.id,
  );
  if (lines) return sendSheet(plainSheet(lines, title), call);
  const fields = Object.entries(record).filter(
    ([name, value]) => typeof value !== 'object' && !name.endsWith('_id'),
  );
  return sendSheet(
    { title, columns: ['', ''], rows: fields.map(([name, value]) => [name.replaceAll('_', ' '), value]) },
    call,
  );
}

/** Responds with a PDF or Excel file, chosen by the query's `type` or `format`, or else by the path. */
export function sendSheet(sheet: Sheet, call: Call): ServiceResponse {
  const asPdf = /pdf/i.test(call.query.type ?? call.query.format ?? call.path);
  // Keeps ASCII letters, digits, underscores, spaces and hyphens, so the title "INV/2024" becomes
  // INV2024.pdf or INV2024.xlsx.
  const name = sheet.title.replace(/[^\w -]+/g, '');
  return asPdf
    ? {
        status: 200,
        bytes: report(sheet, `${call.store.name} - ${call.db.today()}`),
        contentType: 'application/pdf',
        fileName: `${name}.pdf`,
      }
    : { status: 200, bytes: workbook(sheet), contentType: XLSX, fileName: `${name}.xlsx` };
}

export function sendDocument(rows: Row[], rules: TableRules, call: Call): ServiceResponse {
  // The path starts with a slash, so index 0 is empty and index 1 is the first segment:
  // "/customer/12" gives "customer".
  const title = call.path.split('/')[1] ?? 'data';
  return sendSheet(rules.document?.(rows, call) ?? plainSheet(rows, title), call);
}
