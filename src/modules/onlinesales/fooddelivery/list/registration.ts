import type { Activation, Channel, ThirdPartyGroup } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { isOn, sameId } from '@/utils';
import { monthsBetween, newDate } from '@/utils/dates';

const FOOD_DELIVERY = 3;
const GRAB_FOOD = 9;

const says = (application: Activation | undefined, ...states: string[]) =>
  states.includes(String(application?.activation_status ?? ''));

export const isActive = (application?: Activation) => says(application, 'A', '1');
export const isWaiting = (application?: Activation) => says(application, 'P', '2');
/** Rejected or cancelled, so the store may apply again. */
export const isRejectedOrCancelled = (application?: Activation) => says(application, 'R', 'X');
export const isFresh = (application?: Activation) => says(application, '', 'X');

export const servicesOf = (registry: readonly ThirdPartyGroup[]) =>
  registry.filter(({ id }) => sameId(id, FOOD_DELIVERY)).flatMap(({ thirdparty_items }) => thirdparty_items);

const applicationsOf = (services: readonly Channel[]) =>
  services.filter(({ id }) => sameId(id, GRAB_FOOD)).flatMap((service) => service.main_store ?? []);

export const lastApplication = (services: readonly Channel[]) => applicationsOf(services).at(-1);

/** The id of the latest rejected or cancelled application, for resubmitting. */
export const applicationToRenew = (services: readonly Channel[]): Id | null =>
  applicationsOf(services).findLast(isRejectedOrCancelled)?.id ?? null;

/** Decisions on the store's applications that have not been dismissed yet. */
export const noticesOf = (services: readonly Channel[], store: Id) =>
  services
    .filter(({ id }) => sameId(id, GRAB_FOOD))
    .flatMap(({ alias_name, main_store }) =>
      (main_store ?? [])
        .filter((one) => sameId(one.store_id, store) && !isWaiting(one) && isOn(one.is_notif))
        .map((one) => ({ activation_id: one.id, name: alias_name, isAccepted: isActive(one) })),
    );

const MINUTE = 60_000;

/** Time since the menu was pushed, in its largest whole unit. */
export function sinceText(time: string, now = new Date()) {
  const { modMarketplace: texts } = language;
  const then = newDate(time);
  const minutes = Math.floor((now.getTime() - then.getTime()) / MINUTE);
  const months = monthsBetween(now, then);
  const ago = [
    [Math.floor(months / 12), texts.yearAgoS, texts.yearAgoP],
    [months, texts.monthAgoS, texts.monthAgoP],
    [Math.floor(minutes / 60 / 24), texts.dayAgoS, texts.dayAgoP],
    [Math.floor(minutes / 60), texts.hourAgoS, texts.hourAgoP],
    [minutes, texts.minAgoS, texts.minAgoP],
  ] as const;
  const largest = ago.find(([count]) => count > 0);
  if (!largest) return texts.secAgo;
  const [count, one, several] = largest;
  return `${texts.updated} ${count} ${count < 2 ? one : several}`;
}
