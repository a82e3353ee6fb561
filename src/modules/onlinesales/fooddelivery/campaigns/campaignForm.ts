import type {
  GrabFoodCampaignForm,
  GrabFoodCampaignRecord,
  GrabFoodShortItem,
} from '@/actions/ServiceFacade';
import { formatWithLocale, minutesOf, newDate, readNumber, timeAfter, tryParseInt } from '@/utils';
import type { CampaignKind } from './kinds';

export type CampaignValues = {
  name: string;
  total: number;
  perCustomer: number;
  isUnlimited: boolean;
  isUnlimitedPerCustomer: boolean;
  eater_type: string | number;
  isWholeOrder: boolean;
  items: GrabFoodShortItem[];
  freeItem?: GrabFoodShortItem;
  value: number;
  cap: number;
  minimum: number;
  startDate: string;
  startTime: string;
  endDate: string;
  endTime: string;
};

const dateOf = (moment: Date | string) => formatWithLocale(moment, 'yyyy-MM-dd');
const timeOf = (moment: Date | string) => formatWithLocale(moment, 'HH:mm');

const FIRST_TOTAL = 100;

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const WEEK = 7 * 24 * HOUR;

/** Initial form values; a new campaign starts in an hour and runs for a week. */
export function campaignValues(
  disc_type: CampaignKind,
  campaign: GrabFoodCampaignRecord | undefined,
  now: Date,
): CampaignValues {
  if (!campaign) {
    const start = new Date(now.getTime() + HOUR);
    return {
      name: '',
      total: FIRST_TOTAL,
      perCustomer: 1,
      isUnlimited: true,
      isUnlimitedPerCustomer: true,
      eater_type: 'all',
      isWholeOrder: disc_type !== 4,
      items: [],
      value: 0,
      cap: 0,
      minimum: 0,
      startDate: dateOf(start),
      startTime: timeOf(start),
      endDate: dateOf(new Date(start.getTime() + WEEK)),
      endTime: '23:59',
    };
  }
  const { disc_scope_items, total_count, total_count_per_user } = campaign;
  return {
    name: campaign.name,
    // 0 means unlimited, so the field needs another default for when a limit is switched on.
    total: tryParseInt(total_count) > 0 ? tryParseInt(total_count) : FIRST_TOTAL,
    perCustomer: Math.max(1, tryParseInt(total_count_per_user)),
    isUnlimited: tryParseInt(total_count) <= 0,
    isUnlimitedPerCustomer: tryParseInt(total_count_per_user) <= 0,
    eater_type: campaign.eater_type,
    isWholeOrder: Number(campaign.disc_scope_type) === 1,
    items: disc_scope_items,
    freeItem: disc_type === 4 ? disc_scope_items[0] : undefined,
    value: readNumber(campaign.disc_value),
    cap: readNumber(campaign.disc_cap),
    minimum: readNumber(campaign.min_order_amount),
    startDate: dateOf(campaign.start_time),
    startTime: timeOf(campaign.start_time),
    endDate: dateOf(campaign.end_time),
    endTime: timeOf(campaign.end_time),
  };
}

type Span = Pick<CampaignValues, 'startDate' | 'startTime' | 'endDate' | 'endTime'>;

export const startOf = ({ startDate, startTime }: Span) => `${startDate} ${startTime}:00`;
export const endOf = ({ endDate, endTime }: Span) => `${endDate} ${endTime}:00`;

/**
 * GrabFood rejects a start time in the past, so it is moved to the next minute; only a campaign that has been
 * running for days keeps its start date. A new one-day campaign keeps its length, as far as the day allows; any
 * other keeps its end.
 */
export function startAhead(span: Span, now: Date, { isNew }: { isNew: boolean }): Partial<Span> {
  if (newDate(startOf(span)) >= now) return {};
  const next = new Date(now.getTime() + MINUTE);
  const startTime = timeOf(next);
  if (!isNew && span.startDate !== dateOf(now)) return { startTime };
  const startDate = dateOf(next);
  if (!isNew || span.startDate !== span.endDate) return { startDate, startTime };
  const endTime = timeAfter(startTime, minutesOf(span.endTime) - minutesOf(span.startTime));
  return { startDate, startTime, endDate: startDate, endTime: endTime < startTime ? '23:59' : endTime };
}

/** The request body, without the store and the schedule. */
export const campaignBody = (
  values: CampaignValues,
  disc_type: CampaignKind,
): Omit<GrabFoodCampaignForm, 'store_grabfood_id' | 'is_all_period_days' | 'is_all_periods' | 'periods'> => ({
  name: values.name,
  total_count: values.isUnlimited ? 0 : values.total,
  total_count_per_user: values.isUnlimitedPerCustomer ? 0 : values.perCustomer,
  start_time: startOf(values),
  end_time: endOf(values),
  eater_type: values.eater_type,
  min_order_amount: String(values.minimum),
  disc_type,
  disc_scope_type: values.isWholeOrder ? 1 : 2,
  disc_cap: String(values.cap),
  disc_value: String(values.value),
  disc_items: (disc_type === 4 ? [values.freeItem] : values.items).flatMap((item) => (item ? [item.id] : [])),
});
