import { useEffect, useEffectEvent } from 'react';
import { GET_GRAB_FOOD_CATEGORY_ACTION } from '@/actions/ServiceFacade';
import { Input, lookupFailure, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { byName } from './byName';

type Props = {
  value: string;
  /** `own` is one of the store's categories, if one was picked. */
  onChange: (name: string, own?: { id: Id; name: string }) => void;
};

/** Suggests the store's categories, but a new name is valid too. */
export function CategoryName({ value, onChange }: Props) {
  const own = usePagedList(GET_GRAB_FOOD_CATEGORY_ACTION, {
    query: { per_page: '15', page: '1' },
    searchBy: byName,
  });
  const search = useEffectEvent(own.setSearch);
  useEffect(() => {
    const timer = setTimeout(() => search(value), 350);
    return () => clearTimeout(timer);
  }, [value]);
  // Filter locally too, so that stale suggestions don't cover the form while the search is pending.
  const found = own.items.filter((row) => row.name.toLowerCase().includes(value.toLowerCase()));
  return (
    <Input
      {...lookupFailure(own.phase, own.retry)}
      replacesText
      alwaysShowSuggestions
      title={language.partnerMenu.categoryName}
      value={value}
      // Without any, "not found" would look like a refusal.
      suggestions={found.length ? found : undefined}
      onChangeText={onChange}
    />
  );
}
