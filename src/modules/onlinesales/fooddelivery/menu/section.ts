import type { GrabFoodSectionRecord } from '@/actions/ServiceFacade';
import { formatWithLocale } from '@/utils/dates';
import { lacksAddOns } from '../shared/menuItems';

type Moment = { day: number; time: string };

/** Days are numbered from Sunday, which is 1. */
export const momentOf = (date: Date): Moment => ({
  day: date.getDay() + 1,
  time: formatWithLocale(date, 'HH:mm'),
});

const dayOf = ({ days_available }: GrabFoodSectionRecord, day: number) =>
  (days_available ?? []).findLast(({ day_id }) => Number(day_id) === day);

/** The section on offer at a given time; falls back to one of that day, then to the first. */
export function offeredSection(sections: readonly GrabFoodSectionRecord[], { day, time }: Moment) {
  const covers = (section: GrabFoodSectionRecord) =>
    section.days_available?.some(
      ({ day_id, times }) =>
        Number(day_id) === day &&
        times?.some(({ fstart_time, fend_time }) => fstart_time < time && time < fend_time),
    );
  return sections.findLast(covers) ?? sections.findLast((section) => dayOf(section, day)) ?? sections[0];
}

/** The day whose hours are shown for a section: today, or else its first day. */
export const shownDay = (section: GrabFoodSectionRecord, { day }: Moment) =>
  dayOf(section, day) ??
  [...(section.days_available ?? [])].sort((a, b) => Number(a.day_id) - Number(b.day_id))[0];

export const lackingSections = (sections: readonly GrabFoodSectionRecord[]) =>
  sections.filter(({ categories }) => categories.some(({ menus }) => menus.some(lacksAddOns)));
