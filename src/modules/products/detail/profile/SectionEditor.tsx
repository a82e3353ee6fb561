import { READ_PRODUCT_ACTION, UPDATE_PRODUCT_ACTION, type ProductRecord } from '@/actions/ServiceFacade';
import { unchangedCollections } from '../../shared/body';
import { ProductFields } from '../../shared/ProductFields';
import { useProductDraft } from '../../shared/useProductDraft';
import type { ProductLookups } from '../../shared/useProductLookups';
import { useStorePick } from '../../shared/useStorePick';
import { ModalChecklistStore, saveLatest, SheetForm, submitTo } from '@/components/SharedComponents';
import { textOf } from '@/languages';
import type { StoreKind } from '@/services/rights';
import { useSelectedStore } from '@/state/hooks';
import { profileValues, sectionBody, type ProfileSection } from './sections';

type Props = {
  kind: StoreKind;
  section: ProfileSection;
  product: ProductRecord;
  lookups: ProductLookups;
  onClose: () => void;
  onSaved?: () => void;
};

/** Edits one profile section in a sheet and saves it to the picked stores. */
export function SectionEditor({ kind, section, product, lookups, onClose, onSaved }: Props) {
  const { units } = lookups.lists;
  const draft = useProductDraft(profileValues(product, units), kind !== 'plain');
  const storeId = useSelectedStore().store_id;
  const { checklist, scope } = useStorePick();
  const isFranchisor = kind === 'franchisor';

  async function save() {
    const result = await submitTo(['product', product.id], () =>
      saveLatest(
        () => READ_PRODUCT_ACTION(product.id),
        (latest) => {
          const values = draft.over(profileValues(latest, units), ['comission', 'isComissionPercentage']);
          const collections = (latest.collections ?? []).map(({ name }) => name);
          return UPDATE_PRODUCT_ACTION(
            {
              product: { ...sectionBody(section, values, units), ...unchangedCollections(collections) },
              ...(isFranchisor ? { to_allstore_id: 0, to_store_id: storeId } : scope),
            },
            product.id,
          );
        },
      ),
    );
    if (result.status) onSaved?.();
    return result;
  }

  return (
    <SheetForm title={textOf(section.title)} onSave={save} onClose={onClose}>
      <ProductFields draft={draft} fields={section.fields} lookups={lookups} />
      {!isFranchisor && <ModalChecklistStore {...checklist} />}
    </SheetForm>
  );
}
