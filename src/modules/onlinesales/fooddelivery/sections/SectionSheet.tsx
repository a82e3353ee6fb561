import type { ComponentProps } from 'react';
import {
  DELETE_GRAB_FOOD_CATEGORY_ACTION,
  DELETE_GRAB_FOOD_GROUP_ACTION,
  UPDATE_GRAB_FOOD_CATEGORY_ACTION,
  UPDATE_GRAB_FOOD_GROUP_ACTION,
  type GrabFoodCategoryRecord,
} from '@/actions/ServiceFacade';
import { Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn } from '@/utils';
import { AddCategory } from './AddCategory';
import { AddItems } from './AddItems';
import type { SectionFormProps } from './forms';
import { HoursForm } from './HoursForm';
import { NameForm } from './NameForm';

/** The open form; a category record means that category's form. */
export type SectionForm = 'name' | 'hours' | 'category' | 'items' | GrabFoodCategoryRecord;

type Props = SectionFormProps & {
  open?: SectionForm;
  items: Omit<ComponentProps<typeof AddItems>, keyof SectionFormProps>;
};

export function SectionSheet({ open, items, ...form }: Props) {
  return (
    <Modal place="bottom" isVisible={open !== undefined} onClose={form.onClose} backdropOpacity={0.4}>
      {open === 'hours' && <HoursForm {...form} />}
      {open === 'category' && <AddCategory {...form} />}
      {open === 'items' && <AddItems {...form} {...items} />}
      {open === 'name' && <SectionName {...form} />}
      {typeof open === 'object' && <CategoryName {...form} category={open} />}
    </Modal>
  );
}

function SectionName({ store, section, ...form }: SectionFormProps) {
  const { modMarketplace, partnerMenu } = language;
  return (
    <NameForm
      {...form}
      title={partnerMenu.renameSection}
      label={modMarketplace.sectionN}
      name={section.name}
      missing={modMarketplace.sectionNFill}
      question={partnerMenu.deleteSection}
      onRename={(name) => UPDATE_GRAB_FOOD_GROUP_ACTION({ store_grabfood_id: store.id, name }, section.id)}
      onDelete={() => DELETE_GRAB_FOOD_GROUP_ACTION(section.id)}
    />
  );
}

function CategoryName({ store, category, ...form }: SectionFormProps & { category: GrabFoodCategoryRecord }) {
  const { modMarketplace, partnerMenu } = language;
  const rename = (name: string) =>
    UPDATE_GRAB_FOOD_CATEGORY_ACTION(
      {
        store_grabfood_id: store.id,
        category: {
          id: category.origin_category_id ?? undefined,
          // A renamed category becomes an alias and no longer follows the store's category.
          is_alias: name === category.name ? category.is_alias : 1,
          is_available: isOn(category.is_available) ? 1 : 0,
          name,
        },
      },
      category.id,
    );
  return (
    <NameForm
      {...form}
      title={modMarketplace.editCat}
      label={partnerMenu.categoryName}
      name={category.name}
      missing={modMarketplace.fillChooseCat}
      question={partnerMenu.deleteCategory}
      onRename={rename}
      onDelete={() => DELETE_GRAB_FOOD_CATEGORY_ACTION(category.id)}
    />
  );
}
