import { useEffect, useEffectEvent, useState } from 'react';
import {
  GET_GRAB_FOOD_CATEGORY_ACTION,
  POST_GRAB_FOOD_NEW_CATEGORY_ACTION,
  type GrabFoodCategoryRef,
} from '@/actions/ServiceFacade';
import { Input, SheetForm, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { byName } from '../shared/byName';
import { useErrorDialog } from '../shared/useErrorDialog';
import type { SectionFormProps } from './forms';

type Own = { id: Id; name: string };

/** Adds a category to a section: one of the store's, or a new one that exists only on GrabFood. */
export function AddCategory({ store, section, onClose }: SectionFormProps) {
  const [name, setName] = useState('');
  const [picked, setPicked] = useState<Own>();
  const { refuse, refusal } = useErrorDialog();
  const own = usePagedList(GET_GRAB_FOOD_CATEGORY_ACTION, {
    query: { per_page: '15', page: '1' },
    searchBy: byName,
  });
  const search = useEffectEvent(own.setSearch);
  useEffect(() => {
    const timer = setTimeout(() => search(name), 350);
    return () => clearTimeout(timer);
  }, [name]);
  const { modMarketplace, partnerMenu } = language;
  /** Filter locally too, so that stale suggestions don't cover the form while the search is pending. */
  const found = own.items.filter((row) => row.name.toLowerCase().includes(name.toLowerCase()));
  const exists = (text: string) => section.categories.some((category) => category.name === text);

  function change(text: string, row?: Own) {
    setName(text);
    if (row && exists(row.name)) refuse(modMarketplace.catAlrExist);
    else if (row) setPicked(row);
  }

  async function save() {
    const isOwn = picked?.name === name;
    const wrong = !name
      ? modMarketplace.fillChooseCat
      : exists(name)
        ? modMarketplace.catAlrExist
        : undefined;
    if (wrong) {
      refuse(wrong);
      return { status: false };
    }
    return POST_GRAB_FOOD_NEW_CATEGORY_ACTION({
      store_grabfood_id: store.id,
      group_id: section.id,
      category: (isOwn ? picked : { ...picked, is_alias: 1, name }) as GrabFoodCategoryRef,
    });
  }

  return (
    <SheetForm title={partnerMenu.addCategory} onSave={save} onClose={onClose}>
      <Input
        alwaysShowSuggestions
        title={partnerMenu.categoryName}
        value={name}
        // A new name is valid too, so don't show "not found".
        suggestions={found.length ? found : undefined}
        onChangeText={change}
      />
      {refusal}
    </SheetForm>
  );
}
