import type { GrabFoodCategoryRecord, GrabFoodProduct } from '@/actions/ServiceFacade';
import { InputList, SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn } from '@/utils';
import { NewItemsField } from '../shared/NewItemsField';
import { saveNewItems } from '../shared/saveNewItems';
import { useErrorDialog } from '../shared/useErrorDialog';
import type { SectionFormProps } from './forms';
import type { NewItem, NewItems } from '../shared/useNewItems';

type Props = SectionFormProps & {
  category?: GrabFoodCategoryRecord;
  onCategory: (category: GrabFoodCategoryRecord) => void;
  newItems: NewItems;
  onItem: (item: NewItem) => void;
};

/** Collects products for a category and adds them to the menu together. */
export function AddItems({ store, section, category, newItems, onClose, reload, ...on }: Props) {
  const { refuse, refusal } = useErrorDialog();
  const { modMarketplace, partnerMenu } = language;

  function pick(product: GrabFoodProduct) {
    if (newItems.has(product)) refuse(modMarketplace.itemAlrSelect);
    else if (!category) refuse(modMarketplace.selectCatF);
    else newItems.add(product);
  }

  async function save() {
    if (!category) return refuse(modMarketplace.selectCatF);
    if (newItems.items.length === 0) return refuse(modMarketplace.selectItemF);
    const { id, is_alias, origin_category_id, name } = category;
    return saveNewItems(newItems, {
      store_grabfood_id: store.id,
      group_id: section.id,
      category: { id: isOn(is_alias) ? id : (origin_category_id ?? id), is_alias, name },
    });
  }

  return (
    <SheetForm title={partnerMenu.addItems} onSave={save} {...{ onClose, reload }}>
      <InputList
        title={language.category}
        placeholder={modMarketplace.selectCatF}
        data={section.categories.map((one) => ({ ...one, value: one.name }))}
        value={category ? { id: category.id, value: category.name } : null}
        onChange={on.onCategory}
      />
      <NewItemsField sectionId={section.id} newItems={newItems} onPick={pick} onOpen={on.onItem} />
      {refusal}
    </SheetForm>
  );
}
