import { useState } from 'react';
import {
  ADD_PRODUCT_SPECIFICATION_ACTION,
  DELETE_PRODUCT_SPECIFICATION_ACTION,
  UPDATE_PRODUCT_SPECIFICATION_ACTION,
  type Branching,
  type ProductSpecificationValue,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Input,
  InputList,
  useParams,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { useCanEditProducts } from '../../useCanEditProducts';
import { readFreeMasters, readMasters } from './readMasters';

type Props = {
  productId: Id;
  /** Otherwise the form reads them itself. */
  specifications?: Branching[];
  /** The value to edit; absent for a new one. */
  item?: ProductSpecificationValue;
};

function SpecificationForm({ productId, specifications, item }: Props) {
  const masters = useRecord<Branching[]>(() => (item ? readMasters() : readFreeMasters(productId)), {
    enabled: !specifications,
  });
  const mayChange = useCanEditProducts();
  const options = (specifications ?? masters.data ?? []).map((one) => ({ id: one.id, value: one.name }));
  const opened = options.find((option) => option.value === item?.name);
  const [picked, setPicked] = useState<typeof opened>();
  const specification = item ? opened : picked;
  const before = item?.detail?.value ?? '';
  const [value, setValue] = useState(before);

  const send = item ? UPDATE_PRODUCT_SPECIFICATION_ACTION : ADD_PRODUCT_SPECIFICATION_ACTION;
  const save = () =>
    send({ product_id: productId, value, specification_id: specification?.id }, undefined, {
      overlay: true,
    });

  const remove = () =>
    DELETE_PRODUCT_SPECIFICATION_ACTION({ product_id: productId, specification_id: opened?.id });

  return (
    <FormScreen
      record={specifications ? undefined : masters}
      onSave={specification && value && value !== before ? save : undefined}
    >
      <InputList
        title={language.specifications}
        // Another one may have a value already, which this one would overwrite.
        disabled={Boolean(item)}
        data={options}
        value={item ? { value: item.name } : picked}
        onChange={setPicked}
      />
      <Input title={language.value} readOnly={!mayChange} value={value} onChangeText={setValue} />
      {item && (
        <DeleteRecord ignoresBackdrop question={language.confirmDeleteSpec} onDelete={opened && remove} />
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
