import { useState } from 'react';
import {
  ADD_PRODUCT_SPECIFICATION_ACTION,
  DELETE_PRODUCT_SPECIFICATION_ACTION,
  UPDATE_PRODUCT_SPECIFICATION_ACTION,
  type Branching,
  type ProductSpecificationValue,
} from '@/actions/ServiceFacade';
import { useOpenProduct } from '@/components/products/useOpenProduct';
import { DeleteRecord, FormScreen, Input, InputList, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useMayChange } from '../../useMayChange';

type Props = {
  /** Those that the store keeps. */
  specifications?: Branching[];
  /** What the product says already. */
  item?: ProductSpecificationValue;
};

function SpecificationForm({ specifications = [], item }: Props) {
  const { product } = useOpenProduct();
  const mayChange = useMayChange();
  const options = specifications.map((one) => ({ id: one.id, value: one.name }));
  const opened = options.find((option) => option.value === item?.name);
  const [specification, setSpecification] = useState(opened);
  const [value, setValue] = useState(item?.detail?.value ?? '');

  const send = item ? UPDATE_PRODUCT_SPECIFICATION_ACTION : ADD_PRODUCT_SPECIFICATION_ACTION;
  const save = () =>
    send({ product_id: product.id, value, specification_id: specification?.id }, undefined, {
      overlay: true,
    });

  /** The one that was opened, whatever was chosen since. */
  const remove = () =>
    DELETE_PRODUCT_SPECIFICATION_ACTION({ product_id: product.id, specification_id: opened?.id });

  return (
    <FormScreen isLocked={!mayChange} onSave={specification && value ? save : undefined}>
      <InputList
        title={language.specifications}
        disabled={!mayChange}
        data={options}
        value={specification}
        onChange={setSpecification}
      />
      <Input title={language.value} readOnly={!mayChange} value={value} onChangeText={setValue} />
      {item && mayChange && (
        <DeleteRecord question={language.confirmDeleteSpec} onDelete={opened && remove} />
      )}
    </FormScreen>
  );
}

export const AddSpesification = () => (
  <SpecificationForm {...useParams('PRODUCT_NAVIGATOR', 'ADD_SPESIFICATION_SCREEN')} />
);

export const EditSpesification = () => (
  <SpecificationForm {...useParams('PRODUCT_NAVIGATOR', 'EDIT_SPESIFICATION_SCREEN')} />
);
