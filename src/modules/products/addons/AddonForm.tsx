import { useState } from 'react';
import {
  ADD_ADDON_PRODUCT_ACTION,
  GET_ADDON_PRODUCTS_DETAIL_ACTION,
  UPDATE_ADDON_PRODUCT_ACTION,
} from '@/actions/ServiceFacade';
import { FormScreen, saveLatest, useDraft, useHeaderTitle, useParams } from '@/components/SharedComponents';
import { AddonFields } from './AddonFields';
import { addonBody, addonValues, NEW_ADDON } from './addonForm';

export function FormAddonsProduct() {
  const draft = useDraft(NEW_ADDON);
  const save = () => ADD_ADDON_PRODUCT_ACTION(addonBody(draft.values));
  return (
    <FormScreen onSave={draft.values.name ? save : undefined}>
      <AddonFields draft={draft} />
    </FormScreen>
  );
}

/** Stays open after a save and shows the saved values. */
export function EditAddonsProduct() {
  const opened = useParams('PRODUCT_NAVIGATOR', 'EDIT_ADDONS_PRODUCT_SCREEN');
  const [stored, setStored] = useState(() => addonValues(opened));
  const draft = useDraft(stored);
  useHeaderTitle(stored.name);

  const save = () =>
    saveLatest(
      () => GET_ADDON_PRODUCTS_DETAIL_ACTION(opened.id),
      (latest) => {
        const body = addonBody(draft.over(addonValues(latest)));
        return UPDATE_ADDON_PRODUCT_ACTION({ ...body, link_product: body.link_product ?? null }, opened.id);
      },
    );
  return (
    <FormScreen
      onSave={draft.values.name ? save : undefined}
      onSaved={({ data }) => {
        setStored(data ? addonValues(data) : draft.values);
        draft.reset();
      }}
    >
      <AddonFields draft={draft} />
    </FormScreen>
  );
}
