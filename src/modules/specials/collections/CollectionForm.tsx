import type { ComponentProps } from 'react';
import {
  ADD_COLLECTION_PRODUCT_ACTION,
  DELETE_COLLECTION_PRODUCT_ACTION,
  GET_COLLECTIONS_ACTION,
  SORT_COLLECTION_PRODUCTS_ACTION,
  UPDATE_COLLECTION_PRODUCT_ACTION,
} from '@/actions/ServiceFacade';
import { commaError, TreeEntryForm, useMay, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

const actions = {
  read: GET_COLLECTIONS_ACTION,
  add: ADD_COLLECTION_PRODUCT_ACTION,
  update: UPDATE_COLLECTION_PRODUCT_ACTION,
  sort: SORT_COLLECTION_PRODUCTS_ACTION,
  remove: DELETE_COLLECTION_PRODUCT_ACTION,
};

type Props = Pick<ComponentProps<typeof TreeEntryForm>, 'tree' | 'entry' | 'mayDelete'>;

const CollectionForm = (props: Props) => (
  <TreeEntryForm title={language.modProduct.colName} errorOf={commaError} actions={actions} {...props} />
);

export function FormCollectionSpecial() {
  const { collections = [] } = useParams('SPECIAL_TYPE_NAVIGATOR', 'FORM_COLLECTION_SPECIAL_SCREEN');
  return <CollectionForm tree={collections} />;
}

export function EditCollectionSpecial() {
  const { collections = [], ...collection } = useParams(
    'SPECIAL_TYPE_NAVIGATOR',
    'EDIT_COLLECTION_SPECIAL_SCREEN',
  );
  const may = useMay('collection');
  return <CollectionForm tree={collections} entry={collection} mayDelete={may('destroy')} />;
}
