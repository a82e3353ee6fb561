import type { ComponentProps } from 'react';
import {
  DELETE_GRAB_FOOD_CATEGORY_ACTION,
  DELETE_GRAB_FOOD_GROUP_ACTION,
  UPDATE_GRAB_FOOD_GROUP_ACTION,
  type GrabFoodCategoryRecord,
} from '@/actions/ServiceFacade';
import { Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { changing } from '@/services/update';
import { saveCategory } from '../shared/saveMenu';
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

function CategoryName({ category, ...form }: SectionFormProps & { category: GrabFoodCategoryRecord }) {
  const { modMarketplace, partnerMenu } = language;
  return (
    <NameForm
      {...form}
      title={modMarketplace.editCat}
      label={partnerMenu.categoryName}
      name={category.name}
      missing={modMarketplace.fillChooseCat}
      question={partnerMenu.deleteCategory}
      onRename={(name) => saveCategory(changing({ name }), category.id)}
      onDelete={() => DELETE_GRAB_FOOD_CATEGORY_ACTION(category.id)}
    />
  );
}
