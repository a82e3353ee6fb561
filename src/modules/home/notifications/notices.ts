import type { NoticeDetails, NotificationGroup, NotificationItem } from '@/actions/ServiceFacade';
import { counted, type CountKey } from '@/languages';

/** A notification, or a summary row for a group of them. */
export type NotificationEntry = NotificationItem & {
  /** "2026-01-31 13:45:00" */
  dateFE?: string;
};

type GroupKind = {
  dateOf?: (details: NoticeDetails) => string | null | undefined;
  /** The group's summary row. Its date is used only for sorting. */
  summary?: { id: number; tipe: string; dateFE: string; noun: CountKey };
};

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** Converts "31-Jan-2026 13:45:00" to a sortable string. */
function changedAt({ fmodified_time = '' }: NoticeDetails) {
  const [, day, month = '', year, time] = /^(\d\d)-(\w{3})-(\d{4}) ([\d:]+)$/.exec(fmodified_time) ?? [];
  const number = MONTHS.indexOf(month) + 1;
  return number ? `${year}-${String(number).padStart(2, '0')}-${day} ${time}` : undefined;
}

const bookedAt = ({ date_time_posting, date_time_received }: NoticeDetails) =>
  date_time_posting || date_time_received;

const stock = (id: number, tipe: string, noun: CountKey): GroupKind => ({
  dateOf: changedAt,
  summary: { id, tipe, noun, dateFE: `1990-01-0${id + 2} 00:00:00` },
});

/** In display order; other groups are not shown. */
const GROUPS: Record<string, GroupKind> = {
  openorder: {},
  customer: {},
  expired_stock: {},
  runs_out_product_variant_stock: stock(1, 'productVariantSingleOut', 'productVariant'),
  running_low_product_variant_stock: stock(2, 'productVariantSingleLow', 'productVariant'),
  runs_out_product_stock: stock(3, 'productSingleOut', 'product'),
  running_low_product_stock: stock(4, 'productSingleLow', 'product'),
  staff_inventory: {},
  pending_received_stock_in: { dateOf: bookedAt },
  outstanding_stock_transferred: { dateOf: bookedAt },
  posted_received_stock_in: { dateOf: bookedAt },
};

/** Flattens the groups, adding a summary row before each group of stock warnings. */
export function mergeNotices(groups: NotificationGroup[]): NotificationEntry[] {
  return Object.entries(GROUPS).flatMap(([tipe, { dateOf, summary }]) => {
    const group = groups.find((one) => one.tipe === tipe);
    const items = group?.items ?? [];
    if (!dateOf) return items;
    const dated = items.map((item) => ({ ...item, dateFE: dateOf(item.details ?? {}) ?? undefined }));
    if (!summary) return dated;
    const count = Number(group?.count);
    if (!count) return [];
    const { noun, ...row } = summary;
    const photo_xs = items[0]?.details?.photo_xs;
    return [{ ...row, message: counted(count, noun), details: { photo_xs } }, ...dated];
  });
}

type Part = { kinds: string[]; order?: 'newest' | 'oldest' };

const documents: Part = {
  kinds: ['pending_received_stock_in', 'outstanding_stock_transferred', 'posted_received_stock_in'],
  order: 'newest',
};
const products: Part = { kinds: ['productSingleOut', 'productSingleLow'], order: 'oldest' };
const variants: Part = { kinds: ['productVariantSingleOut', 'productVariantSingleLow'], order: 'oldest' };
const newest = (kind: string): Part[] => [{ kinds: [kind], order: 'newest' }];

/** One filter per tab and per summary sub-list. */
const FILTERS = {
  all: [
    { kinds: ['openorder', 'customer', 'expired_stock', ...variants.kinds, ...products.kinds] },
    documents,
  ],
  sales: [{ kinds: ['openorder'] }],
  product: [products],
  variant: [variants],
  customer: [{ kinds: ['customer'] }],
  inventory: [documents],
  expired_stock: [{ kinds: ['expired_stock'] }],
  staff_inventory: [{ kinds: ['staff_inventory'] }],
  lowProd: newest('running_low_product_stock'),
  outProd: newest('runs_out_product_stock'),
  lowVariantProd: newest('running_low_product_variant_stock'),
  outVariantProd: newest('runs_out_product_variant_stock'),
} satisfies Record<string, Part[]>;

export type NoticeFilter = keyof typeof FILTERS;

const byDate = (a: NotificationEntry, b: NotificationEntry) => (a.dateFE ?? '').localeCompare(b.dateFE ?? '');

export function filterNotices(notices: NotificationEntry[], filter: NoticeFilter): NotificationEntry[] {
  return FILTERS[filter].flatMap(({ kinds, order }: Part) => {
    const found = notices.filter(({ tipe }) => kinds.includes(tipe));
    if (!order) return found;
    return found.sort(order === 'oldest' ? byDate : (a, b) => byDate(b, a));
  });
}
