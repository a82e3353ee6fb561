import type { Id } from '@/state/records';
import type { Picture } from '@/theme';
import { sameId } from '@/utils/values';

/** What can be chosen from a list: an entry with a text, or a store with its name and logo. */
export type ListOption = {
  id?: Id | null;
  value?: string | null;
  icon?: Picture;
  name?: string | null;
  logo?: string | null;
};

/** Entries without an id, such as "all", are the same where their texts are. */
export const isSameOption = (a: ListOption | null | undefined, b: ListOption | null | undefined) =>
  Boolean(a && b) && (a?.id == null && b?.id == null ? a?.value === b?.value : sameId(a?.id, b?.id));

/** The entry to show for a value: that of the options, or the value itself where these lack it. */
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
