import type { ComponentProps } from 'react';
import {
  GET_PRODUCT_PHOTOS_ACTION,
  READ_PRODUCT_ACTION,
  UPDATE_PRODUCT_ACTION,
  type ProductRecord,
} from '@/actions/ServiceFacade';
import { offeredFields } from '../shared/body';
import { productValues, type FieldRows } from '../shared/fields';
import { ProductFields } from '../shared/ProductFields';
import { useOpenProduct } from '../shared/useOpenProduct';
import { useProductLookups } from '../shared/useProductLookups';
import { useStorePick } from '../shared/useStorePick';
import {
  commaError,
  FormScreen,
  ModalChecklistStore,
  Page,
  PhotoStrip,
  saveLatest,
  useDraft,
  useParams,
  usePhotos,
  useStack,
} from '@/components/SharedComponents';
import { readAll } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import type { Id } from '@/state/records';
import { sameId, wait } from '@/utils';
import { editBody } from './editBody';

const FIELDS: FieldRows = [
  'name',
  'alt_name',
  'group',
  ['sku', 'barcode'],
  'brand',
  'condition',
  'collections',
  'description',
  'notes',
  'tax',
  'sales',
  'loyaltyPoint',
];

type Props = { form: 'edit' | 'editFranchisor'; id: Id };

/** Prices, stock and publishing are not edited here, but in the profile's sections. */
function EditForm({ id, ...props }: Props) {
  const { product, ...read } = useOpenProduct(id);
  const { phase, reload } = read;
  if (phase === 'ready' && !product.lacksPhotos) return <Fields {...props} product={product} read={read} />;
  // A save without the photos would delete them.
  return <Page record={{ phase: product.lacksPhotos ? 'failed' : phase, reload }} />;
}

function Fields({
  form,
  product,
  read,
}: Omit<Props, 'id'> & { product: ProductRecord; read: ComponentProps<typeof Page>['record'] }) {
  const lookups = useProductLookups({ only: 'others' });
  const photos = usePhotos(product.photos);
  const { checklist, scope } = useStorePick();
  const { goBack } = useStack('PRODUCT_NAVIGATOR');
  const valuesOf = (stored: ProductRecord) => {
    const values = productValues(stored);
    const group = lookups.lists.groups.find(({ id }) => sameId(id, stored.product_group_id))?.name;
    return { ...values, group: group ?? values.group };
  };
  const draft = useDraft(valuesOf(product));

  async function readAgain() {
    const inStore = pinStore();
    const latest = await READ_PRODUCT_ACTION(product.id);
    if (!latest.status || !photos.isChanged) return latest;
    const stored = await inStore(() => readAll(GET_PRODUCT_PHOTOS_ACTION({ product_id: product.id })));
    if (!stored.status) return { status: false as const };
    return { ...latest, data: { ...latest.data, photos: stored.data } };
  }
  const save = () =>
    photos.saveWith(() =>
      saveLatest(readAgain, (latest) => {
        const stored = valuesOf(latest);
        const body = editBody(form, latest, stored, draft.over(stored), lookups.lists);
        // Each of the picked stores keeps its own photos unless these were changed.
        const file = photos.isChanged ? { file: photos.over(latest.photos) } : {};
        return UPDATE_PRODUCT_ACTION({ product: body, ...file, ...scope }, product.id);
      }),
    );

  /** Gives the previous screen time to show the saved values. */
  async function close() {
    await wait(1000);
    goBack();
  }

  return (
    <FormScreen
      footField={<ModalChecklistStore {...checklist} />}
      record={read}
      check={() => draft.changes.collections?.map(commaError).find(Boolean)}
      onSave={draft.isChanged || photos.isChanged ? save : undefined}
      onSaved={close}
    >
      <PhotoStrip {...photos} />
      <ProductFields draft={draft} lookups={lookups} fields={offeredFields(form, FIELDS)} />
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
