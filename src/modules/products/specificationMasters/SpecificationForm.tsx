import {
  ADD_SPECIFICATION_PRODUCT_ACTION,
  DELETE_SPECIFICATION_PRODUCT_ACTION,
  GET_SPECIFICATIONS_ACTION,
  SORT_SPECIFICATION_PRODUCTS_ACTION,
  UPDATE_SPECIFICATION_PRODUCT_ACTION,
} from '@/actions/ServiceFacade';
import { TreeEntryForm, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

const actions = {
  read: GET_SPECIFICATIONS_ACTION,
  add: ADD_SPECIFICATION_PRODUCT_ACTION,
  update: UPDATE_SPECIFICATION_PRODUCT_ACTION,
  sort: SORT_SPECIFICATION_PRODUCTS_ACTION,
  remove: DELETE_SPECIFICATION_PRODUCT_ACTION,
};

export function FormSpecificationProduct() {
  const { specifications = [] } = useParams('PRODUCT_NAVIGATOR', 'FORM_SPECIFICATION_PRODUCT_SCREEN');
  return <TreeEntryForm title={language.modProduct.specName} actions={actions} tree={specifications} />;
}

export function EditSpecificationProduct() {
  const { specifications = [], ...specification } = useParams(
    'PRODUCT_NAVIGATOR',
    'EDIT_SPECIFICATION_PRODUCT_SCREEN',
  );
  return (
    <TreeEntryForm
      title={language.modProduct.specNameOpt}
      actions={actions}
      tree={specifications}
      entry={specification}
    />
  );
}
