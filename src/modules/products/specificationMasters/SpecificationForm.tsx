import { useState } from 'react';
import {
  ADD_SPECIFICATION_PRODUCT_ACTION,
  DELETE_SPECIFICATION_PRODUCT_ACTION,
  SORT_SPECIFICATION_PRODUCTS_ACTION,
  UPDATE_SPECIFICATION_PRODUCT_ACTION,
} from '@/actions/ServiceFacade';
import {
  buildParentOptions,
  DeleteRecord,
  FormScreen,
  Input,
  InputList,
  moveTreeEntry,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { isOn, sameId } from '@/utils/values';

type PlaceProps = {
  places: ReturnType<typeof buildParentOptions>;
  /** The entry above; null on top. */
  parent: Id | null;
  onChange: (parent: Id | null) => void;
};

const PlaceField = ({ places, parent, onChange }: PlaceProps) => (
  <InputList
    title={language.modProduct.setHierarchy}
    data={places}
    value={places.find(({ id }) => (parent === null ? id === null : sameId(id, parent)))}
    onChange={({ id }) => onChange(id ?? null)}
  />
);

export function FormSpecificationProduct() {
  const { specifications = [], reload } = useParams('PRODUCT_NAVIGATOR', 'FORM_SPECIFICATION_PRODUCT_SCREEN');
  const [name, setName] = useState('');
  const [parent, setParent] = useState<Id | null>(null);
  const save = () =>
    ADD_SPECIFICATION_PRODUCT_ACTION({ name, ...(parent !== null && { parent_id: parent }) });
  return (
    <FormScreen reload={reload} onSave={name ? save : undefined}>
      <Input title={language.modProduct.specName} value={name} onChangeText={setName} />
      <PlaceField places={buildParentOptions(specifications)} parent={parent} onChange={setParent} />
    </FormScreen>
  );
}

export function EditSpecificationProduct() {
  const {
    specifications = [],
    reload,
    id,
    ...stored
  } = useParams('PRODUCT_NAVIGATOR', 'EDIT_SPECIFICATION_PRODUCT_SCREEN');
  const above = stored.parent ? null : (stored.parent_id ?? null);
  const [name, setName] = useState(stored.name ?? '');
  const [parent, setParent] = useState(above);
  const isStack = isOn(stored.with_children);

  /** One that changes its place comes last in the new one, which takes a second request. */
  async function save() {
    const isMoved = !isStack && String(parent) !== String(above);
    const saved = await UPDATE_SPECIFICATION_PRODUCT_ACTION({ name }, id, isMoved);
    if (!saved.status || !isMoved) return saved;
    return SORT_SPECIFICATION_PRODUCTS_ACTION(
      { sorted_ids: moveTreeEntry(specifications, id, parent) },
      { per_page: 100 },
    );
  }

  return (
    <FormScreen reload={reload} onSave={name ? save : undefined}>
      <Input title={language.modProduct.specNameOpt} value={name} onChangeText={setName} />
      {!isStack && (
        <PlaceField places={buildParentOptions(specifications, id)} parent={parent} onChange={setParent} />
      )}
      <DeleteRecord reload={reload} onDelete={() => DELETE_SPECIFICATION_PRODUCT_ACTION(id)} />
    </FormScreen>
  );
}
