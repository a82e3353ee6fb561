import { READ_PRODUCT_ACTION, UPDATE_PRODUCT_ACTION, type ProductRecord } from '@/actions/ServiceFacade';
import { unchangedCollections } from '../../shared/body';
import { ProductFields } from '../../shared/ProductFields';
import { useProductDraft } from '../../shared/useProductDraft';
import type { ProductLookups } from '../../shared/useProductLookups';
import { useStorePick } from '../../shared/useStorePick';
import { ModalChecklistStore, SheetForm } from '@/components/SharedComponents';
import { textOf } from '@/languages';
import type { StoreKind } from '@/services/rights';
import { update } from '@/services/update';
import { useSelectedStore } from '@/state/hooks';
import type { Id } from '@/state/records';
import { profileValues, sectionBody, type ProfileSection } from './sections';

type Props = {
  kind: StoreKind;
  section: ProfileSection;
  product: ProductRecord;
  lookups: ProductLookups;
  onClose: () => void;
};

/** Edits one profile section in a sheet and saves it to the picked stores. */
export function SectionEditor({ kind, section, product, lookups, onClose }: Props) {
  const { lists } = lookups;
  const draft = useProductDraft(profileValues(product, lists), kind !== 'plain');
  const storeId = useSelectedStore().store_id;
  const { checklist, scope } = useStorePick();
  const isFranchisor = kind === 'franchisor';

  const saveSection = update(UPDATE_PRODUCT_ACTION, {
    read: (id: Id) => READ_PRODUCT_ACTION(id),
    values: (stored) => profileValues(stored, lists),
    body: (values, stored) => ({
      product: { ...sectionBody(section, values, lists), ...unchangedCollections(stored) },
      ...(isFranchisor ? { to_allstore_id: 0, to_store_id: storeId } : scope),
    }),
    choices: [['comission', 'isComissionPercentage']],
  });

  return (
    <SheetForm title={textOf(section.title)} onSave={() => saveSection(draft, product.id)} onClose={onClose}>
      <ProductFields draft={draft} fields={section.fields} lookups={lookups} />
      {!isFranchisor && <ModalChecklistStore {...checklist} />}
    </SheetForm>
  );
}
