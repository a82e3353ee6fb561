import { useState } from 'react';
import { POST_GRAB_FOOD_NEW_CATEGORY_ACTION, type GrabFoodCategoryRef } from '@/actions/ServiceFacade';
import { SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { CategoryName } from '../shared/CategoryName';
import { useErrorDialog } from '../shared/useErrorDialog';
import type { SectionFormProps } from './forms';

type Own = { id: Id; name: string };

/** Adds a category to a section: one of the store's, or a new one that exists only on GrabFood. */
export function AddCategory({ store, section, ...sheet }: SectionFormProps) {
  const [name, setName] = useState('');
  const [picked, setPicked] = useState<Own>();
  const { refuse, refusal } = useErrorDialog();
  const { modMarketplace, partnerMenu } = language;
  const exists = (text: string) => section.categories.some((category) => category.name === text);

  function change(text: string, row?: Own) {
    setName(text);
    if (row && exists(row.name)) refuse(modMarketplace.catAlrExist);
    else if (row) setPicked(row);
  }

  async function save() {
    if (!name.trim()) return refuse(modMarketplace.fillChooseCat);
    if (exists(name)) return refuse(modMarketplace.catAlrExist);
    const isOwn = picked?.name === name;
    return POST_GRAB_FOOD_NEW_CATEGORY_ACTION({
      store_grabfood_id: store.id,
      group_id: section.id,
      category: (isOwn ? picked : { ...picked, is_alias: 1, name }) as GrabFoodCategoryRef,
    });
  }

  return (
    <SheetForm title={partnerMenu.addCategory} onSave={save} {...sheet}>
      <CategoryName value={name} onChange={change} />
      {refusal}
    </SheetForm>
  );
}
