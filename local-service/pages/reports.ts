/*
 * Produces the shop's reports as a web page and as downloadable files. Each entry in REPORTS holds
 * its titles, its columns and a lines function that computes the rows for a period. reportsPage
 * renders those lines as HTML with links to the other reports and to the files; reportFile passes
 * the same lines through sheetOf to sendSheet. Page and download therefore share one calculation,
 * including its row limits.
 */
import { refuse } from '../engine/responses';
import { addDays, showDate, toDate } from '../engine/dates';
import type { Sheet } from '../engine/declare';
import { showNumber } from '../engine/display';
import { sendSheet } from '../engine/documents';
import { groupBy, sum } from '../engine/lists';
import { byId } from '../engine/relations';
import { callIn } from '../engine/scope';
import type { Call, Row, ServiceResponse } from '../engine/types';
import { completedOrders } from '../resources/dashboard';
import { lineNames } from '../resources/paperwork';
import { stockSummary } from '../resources/stockReport';
import { escapeHtml, forMembers, show } from './frame';

/**
 * The type decides the look: numbers are formatted and aligned right on the page, strings are
 * escaped.
 */
type Cell = string | number;
/** `open` turns the first cell into a link to a document. */
type Line = { cells: Cell[]; open?: [kind: string, code: string, id: number] };
/**
 * Titles and columns are pairs, Indonesian first. lines must return its cells in the order of
 * columns.
 */
type Report = {
  title: [string, string];
  columns: [string, string][];
  lines: (call: Call, start: string, end: string) => Line[];
};

/**
 * Dates are compared as text. A row stamped 18:30 on the last day would sort after the bare day,
 * so the end is compared with the first ten characters only, which keeps that whole day in.
 */
const within = (rows: Row[], date: string, start: string, end: string) =>
  rows.filter((row) => row[date] >= start && row[date].slice(0, 10) <= end);

/**
 * The keys appear in page links and file names, and their order is the order of the chips on the
 * page.
 */
const REPORTS: Record<string, Report> = {
  sales: {
    title: ['Penjualan per hari', 'Sales by day'],
    columns: [
      ['Tanggal', 'Date'],
      ['Transaksi', 'Orders'],
      ['Total', 'Total'],
    ],
    // A day without completed orders gets no row. The reversal puts the latest day first as long
    // as completedOrders runs from old to new.
    lines: (call, start, end) =>
      [...groupBy(completedOrders(call, start, end), (order): string => order.order_date.slice(0, 10))]
        .reverse()
        .map(([day, orders]) => ({
          cells: [showDate(day, call.language), orders.length, sum(orders, (order) => order.total_amount)],
        })),
  },
  orders: {
    title: ['Daftar pesanan', 'Orders'],
    columns: [
      ['Nomor', 'Number'],
      ['Tanggal', 'Date'],
      ['Total', 'Total'],
    ],
    // Sorting comes before the cut, so the 200 newest orders remain.
    lines: (call, start, end) =>
      completedOrders(call, start, end)
        .sort((a, b) => b.order_date.localeCompare(a.order_date))
        .slice(0, 200)
        .map((order) => ({
          cells: [order.order_no, showDate(order.order_date, call.language), order.total_amount],
          open: ['order', 'SO', order.id],
        })),
  },
  products: {
    title: ['Produk terlaris', 'Best sellers'],
    columns: [
      ['Produk', 'Product'],
      ['Jumlah', 'Quantity'],
      ['Total', 'Total'],
    ],
    // Order items are grouped by the product name shown, so products with equal names share a
    // line. Quantities 3 and 2 under one name give 5, and the 100 highest quantities stay.
    lines: (call, start, end) =>
      [
        ...groupBy(
          completedOrders(call, start, end).flatMap((order): Row[] => order.orderitems),
          (line): string => lineNames(call, line).product_item,
        ),
      ]
        .map(([name, lines]) => ({
          cells: [name, sum(lines, (line) => line.qty), sum(lines, (line) => line.amount)],
        }))
        .sort((a, b) => Number(b.cells[1]) - Number(a.cells[1]))
        .slice(0, 100),
  },
  payments: {
    title: ['Cara pembayaran', 'Payment methods'],
    columns: [
      ['Cara', 'Method'],
      ['Transaksi', 'Orders'],
      ['Total', 'Total'],
    ],
    // Orders whose payment mode can't be found are gathered under "-". This adds up paid_amount,
    // not total_amount, so the sums can differ from those in the sales report.
    lines: (call, start, end) =>
      [
        ...groupBy(
          completedOrders(call, start, end),
          (order): string => byId(call, 'ordermode', order.payment_mode_id)?.name ?? '-',
        ),
      ].map(([name, orders]) => ({
        cells: [name, orders.length, sum(orders, (order) => order.paid_amount)],
      })),
  },
  returns: {
    title: ['Retur penjualan', 'Sales returns'],
    columns: [
      ['Nomor', 'Number'],
      ['Tanggal', 'Date'],
      ['Total', 'Total'],
    ],
    // The total is worked out from the items: 2 at 15000 and 1 at 8000 give 38000.
    lines: (call, start, end) =>
      within(call.rows('salesreturn'), 'return_date', start, end).map((row) => ({
        cells: [
          row.return_no,
          showDate(row.return_date, call.language),
          sum(row.returnitems, (line: Row) => line.qty * line.price),
        ],
        open: ['/return', 'SR', row.id],
      })),
  },
  purchases: {
    title: ['Pembelian', 'Purchases'],
    columns: [
      ['Nomor', 'Number'],
      ['Pemasok', 'Supplier'],
      ['Total', 'Total'],
    ],
    // within returns a new array, so reversing it leaves the stored rows in their order.
    lines: (call, start, end) =>
      within(call.rows('purchase'), 'purchase_date', start, end)
        .reverse()
        .map((row) => ({
          cells: [row.purchase_no, byId(call, 'supplier', row.supplier_id)?.name ?? '-', row.total_amount],
          open: ['purchase', 'PO', row.id],
        })),
  },
  productstockwarning: {
    title: ['Stok menipis', 'Low stock'],
    columns: [
      ['Produk', 'Product'],
      ['Kategori', 'Category'],
      ['Sisa', 'Left'],
    ],
    // Ignores the period, as this is about present stock. Five left still counts as low, and the
    // lowest stock comes first. trim removes the space that an empty variant name leaves.
    lines: (call) =>
      stockSummary(call)
        .filter((row) => row.sisa <= 5)
        .sort((a, b) => a.sisa - b.sisa)
        .map((row) => ({
          cells: [`${row.product_name} ${row.product_variant_name}`.trim(), row.product_group_name, row.sisa],
        })),
  },
  expiredstock: {
    title: ['Stok kedaluwarsa', 'Expiring stock'],
    columns: [
      ['Produk', 'Product'],
      ['Kedaluwarsa', 'Expires'],
      ['Jumlah', 'Quantity'],
    ],
    // Also ignores the period. The rows are copied first, because sort would otherwise reorder the
    // stored ones; the earliest expiry leads.
    lines: (call) =>
      [...call.rows('expiredstock')]
        .sort((a, b) => a.expired_date.localeCompare(b.expired_date))
        .map((row) => ({ cells: [row.product_name, showDate(row.expired_date, call.language), row.qty] })),
  },
};

const word = (call: Call, [indonesian, english]: [string, string]) => call.say(indonesian, english);
const amount = (cell: Cell) => (typeof cell === 'number' ? showNumber(cell) : escapeHtml(cell));

function periodOf(call: Call) {
  // The default period is seven days including both ends: an end on the 10th gives a start on the
  // 4th. An emptied date field arrives as empty text, which || replaces as well. Counting from
  // noon keeps a clock change of an hour from shifting the day.
  const end = call.query.end || call.db.today();
  return { start: call.query.start || toDate(addDays(new Date(`${end}T12:00:00`), -6)), end };
}

function sheetOf(call: Call, name: string): Sheet {
  const report = REPORTS[name] ?? REPORTS.sales!;
  const { start, end } = periodOf(call);
  // Cells go out unformatted, so numbers reach the file as numbers.
  return {
    title: word(call, report.title),
    columns: report.columns.map((column) => word(call, column)),
    rows: report.lines(call, start, end).map((line) => line.cells),
  };
}

export const reportsPage = forMembers((call) => {
  const { token = '', store_id = '', lang = 'id' } = call.query;
  const language = lang === 'id' ? 'id' : 'en';
  const store = call.db.get('store', store_id);
  // The page's own URL has no store or language in its path, so both are set here from the query
  // before any report runs.
  const there: Call = {
    ...callIn(store, call),
    language,
    // The copied say would still answer in the language of the path, so it has to be replaced
    // along with language.
    say: (indonesian, english) => (language === 'id' ? indonesian : english),
  };
  // An unknown or absent path shows the sales report.
  const path = REPORTS[call.query.path ?? ''] ? call.query.path! : 'sales';
  const report = REPORTS[path]!;
  const { start, end } = periodOf(there);
  // Changes are spread last and so override the present values; a chip swaps the path and keeps
  // the period.
  const link = (changes: Record<string, string>) =>
    `?${new URLSearchParams({ lang, store_id, token, path, start, end, ...changes })}`;
  const chips = Object.entries(REPORTS).map(
    ([name, { title }]) =>
      `<a class="chip${name === path ? ' on' : ''}" href="${escapeHtml(link({ path: name }))}">${word(there, title)}</a>`,
  );
  const title = word(there, report.title);
  const lines = report.lines(there, start, end);
  // The address has the form "url,name", and handle drops the part after the comma. Encoding the
  // name keeps further commas out of it.
  const file = (type: string) =>
    `<a class="button" href="/api/${store.url_id}/admin/v1/${language}/reportfile/${path}.${type}?start=${start}&end=${end},${encodeURIComponent(`${title} ${start}.${type}`)}">${type === 'pdf' ? 'PDF' : 'Excel'}</a>`;
  // An order numbered A17 with id 9 links to /reports-mobile/order,A17,SO,9,0.
  const first = ({ cells, open }: Line) =>
    open
      ? `<a href="/reports-mobile/${open[0]},${escapeHtml(cells[0])},${open[1]},${open[2]},0">${escapeHtml(cells[0])}</a>`
      : escapeHtml(cells[0]);
  const rows = lines.map(
    (line) =>
      `<tr><td>${first(line)}</td>${line.cells
        .slice(1)
        .map((cell) => `<td${typeof cell === 'number' ? ' class="n"' : ''}>${amount(cell)}</td>`)
        .join('')}</tr>`,
  );
  // Submitting a GET form replaces the whole query, so these values must travel as hidden fields,
  // or the next page would lose its token and store.
  const hidden = Object.entries({ lang, store_id, token, path })
    .map(([name, value]) => `<input type="hidden" name="${name}" value="${escapeHtml(value)}">`)
    .join('');
  // A heading is aligned by the type of the first row's cell below it. Without rows, a message
  // takes the place of the table.
  return show(
    language,
    title,
    `<h1>${title}</h1><span class="muted">${escapeHtml(store.name)}</span><div class="chips">${chips.join('')}</div>
    <form class="row" style="flex-wrap:wrap">${hidden}<input type="date" name="start" value="${start}"><input type="date" name="end" value="${end}"><button>${there.say('Tampilkan', 'Show')}</button>${file('xlsx')}${file('pdf')}</form>
    <div class="card scroll">${rows.length ? `<table><tr>${report.columns.map((column, index) => `<th${typeof lines[0]?.cells[index] === 'number' ? ' class="n"' : ''}>${word(there, column)}</th>`).join('')}</tr>${rows.join('')}</table>` : there.say('Tidak ada data pada periode ini', 'No data in this period')}</div>`,
  );
});

export function reportFile(call: Call): ServiceResponse {
  // "sales.xlsx" gives the report sales and the type xlsx; without an ending the type is pdf.
  const [name = '', type] = call.id.split('.');
  if (!REPORTS[name]) return refuse(404, 'Report not found');
  // The type is added to a copy of the query, so the caller's call stays as it was.
  return sendSheet(sheetOf(call, name), { ...call, query: { ...call.query, type: type ?? 'pdf' } });
}
