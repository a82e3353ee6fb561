import type { ComponentProps } from 'react';
import {
  GET_PRODUCT_PHOTOS_ACTION,
  READ_PRODUCT_ACTION,
  UPDATE_PRODUCT_ACTION,
  type ProductRecord,
} from '@/actions/ServiceFacade';
import { collectionError, EDITED_FIELDS, offeredFields } from '../shared/body';
import { productValues } from '../shared/fields';
import { ProductFields } from '../shared/ProductFields';
import { useOpenProduct } from '../shared/useOpenProduct';
import { useProductLookups } from '../shared/useProductLookups';
import { useStorePick } from '../shared/useStorePick';
import { withPhotos } from '../shared/withPhotos';
import {
  FormScreen,
  ModalChecklistStore,
  Page,
  PhotoStrip,
  useDraft,
  useParams,
  usePhotos,
  useStack,
} from '@/components/SharedComponents';
import { readAll } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { wait } from '@/utils';
import { editBody } from './editBody';

type Props = { form: 'edit' | 'editFranchisor'; id: Id };

/** Prices, stock and publishing are not edited here, but in the profile's sections. */
function EditForm({ id, form }: Props) {
  const { product, ...record } = useOpenProduct(id);
  if (record.phase !== 'ready') return <Page record={record} />;
  // Its photos would seem to be gone.
  if (product.lacksPhotos) return <Page record={{ ...record, phase: 'failed' }} />;
  return <Fields form={form} product={product} record={record} />;
}

type FieldsProps = Pick<Props, 'form'> &
  Pick<ComponentProps<typeof Page>, 'record'> & { product: ProductRecord };

function Fields({ form, product, record }: FieldsProps) {
  const { lists, ...lookups } = useProductLookups('groups', 'collections', 'brands', 'conditions');
  const photos = usePhotos(product.photos);
  const { checklist, scope } = useStorePick();
  const { goBack } = useStack('PRODUCT_NAVIGATOR');
  const valuesOf = (stored: ProductRecord) => productValues(stored, lists.groups);
  const draft = useDraft(valuesOf(product));

  const saveProduct = update(UPDATE_PRODUCT_ACTION, {
    async read(id: Id) {
      const inStore = pinStore();
      const latest = await READ_PRODUCT_ACTION(id);
      if (!latest.status || !photos.isChanged) return latest;
      const stored = await inStore(() => readAll(GET_PRODUCT_PHOTOS_ACTION({ product_id: id })));
      return stored.status ? { ...latest, data: { ...latest.data, photos: stored.data } } : { status: false };
    },
    values: (stored) => ({ ...valuesOf(stored), photos: stored.photos }),
    body: ({ photos: file, ...values }, stored) => ({
      product: editBody(form, stored, valuesOf(stored), values, lists),
      // Each of the picked stores keeps its own photos unless these were changed.
      ...(photos.isChanged && { file }),
      ...scope,
    }),
  });
  const save = () => photos.saveWith(() => saveProduct(withPhotos(draft, photos), product.id));

  const canSave = (draft.isChanged || photos.isChanged) && draft.values.name.trim();

  /** Gives the previous screen time to show the saved values. */
  async function close() {
    await wait(1000);
    goBack();
  }

  return (
    <FormScreen
      footField={<ModalChecklistStore {...checklist} />}
      record={record}
      check={() => collectionError(draft.changes.collections)}
      onSave={canSave ? save : undefined}
      onSaved={close}
    >
      <PhotoStrip {...photos} />
      <ProductFields
        draft={draft}
        lookups={{ lists, ...lookups }}
        fields={offeredFields(form, EDITED_FIELDS)}
      />
    </FormScreen>
  );
}

export function EditProduct() {
  const { id } = useParams('PRODUCT_NAVIGATOR', 'EDIT_PRODUCT_SCREEN');
  return <EditForm form="edit" id={id} />;
}

export function EditProductFranchisor() {
  const { id } = useParams('PRODUCT_NAVIGATOR', 'EDIT_PRODUCT_FRANCHISOR_SCREEN');
  return <EditForm form="editFranchisor" id={id} />;
}
