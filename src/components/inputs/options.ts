import type { Id } from '@/state/records';
import type { Picture } from '@/theme';
import { sameId } from '@/utils/values';

/** An option of a list: `value` is its text; stores use `name` and `logo` instead. */
export type ListOption = {
  id?: Id | null;
  value?: string | null;
  icon?: Picture;
  name?: string | null;
  logo?: string | null;
};

/** Options without an id, such as "all", are compared by text. */
export const isSameOption = (a: ListOption | null | undefined, b: ListOption | null | undefined) =>
  Boolean(a && b) && (a?.id == null && b?.id == null ? a?.value === b?.value : sameId(a?.id, b?.id));

/** The option that matches a value, falling back to the value itself. */
export function shownOption<Option extends ListOption>(
  options: readonly Option[],
  value?: ListOption | null,
) {
  return options.find((option) => isSameOption(option, value)) ?? value ?? undefined;
}

export const addOption = <Option extends ListOption>(chosen: readonly Option[], option: Option) =>
  chosen.some((one) => isSameOption(one, option)) ? [...chosen] : [...chosen, option];

export const removeOption = <Option extends ListOption>(chosen: readonly Option[], option: Option) =>
  chosen.filter((one) => !isSameOption(one, option));
