import {
  DELETE_ITEM_PACKET_PRODUCTS_ACTION,
  GET_PACKET_PRODUCTS_DETAIL_ACTION,
  SORT_COMMUDITY_PRODUCT_ACTION,
  UPDATE_ITEM_PACKET_PRODUCTS_ACTION,
  type ComponentNode,
} from '@/actions/ServiceFacade';
import { useStorePick } from '../shared/useStorePick';
import {
  buildParentOptions,
  DeleteRecord,
  flattenTree,
  FormScreen,
  InputList,
  isSamePlace,
  ModalChecklistStore,
  moveTreeEntry,
  Row,
  saveLatest,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { loading, toast } from '@/state/overlays';
import { sameId } from '@/utils/values';
import { componentBody, ComponentFields } from './ComponentFields';
import { componentTree } from './packet';

export function EditCommudityPacketProductSingle() {
  const opened = useParams('PRODUCT_NAVIGATOR', 'EDIT_COMMUDITY_PACKET_SINGLE_SCREEN');
  const { dataMaster, commudity, children = [], parent, ...component } = opened;
  const parent_id = parent ? null : component.parent_id;
  const { id, product_combo_id = dataMaster.id } = component;
  const places = buildParentOptions(commudity, id);
  const { qty, product_variant_id, product_variant_name } = component;
  const draft = useDraft({
    qty,
    product_variant_id,
    product_variant_name,
    place: places.find((place) => isSamePlace(place.id, parent_id)),
  });
  const { place, ...values } = draft.values;
  const { checklist, storeIds } = useStorePick();

  async function send(tree: readonly ComponentNode[]) {
    const inStore = pinStore();
    loading.show();
    const latest = flattenTree(tree).all.find((one) => sameId(one.id, id));
    const { place: _place, ...changes } = draft.changes;
    const { status } = await UPDATE_ITEM_PACKET_PRODUCTS_ACTION(
      { id: dataMaster.id, ...componentBody({ ...component, ...latest, ...changes }), to_store_id: storeIds },
      false,
    );
    if (status && !isSamePlace(place?.id, parent_id)) {
      const sorted_ids = moveTreeEntry(tree, id, place?.id);
      return inStore(() =>
        SORT_COMMUDITY_PRODUCT_ACTION({ id: product_combo_id, sorted_ids }, { per_page: 100 }),
      );
    }
    loading.hide();
    if (status) toast.success(language.successfully_updated);
    else console.warn('Update failed: No updates were successful.');
    return { status };
  }

  const save = () =>
    saveLatest(
      () => GET_PACKET_PRODUCTS_DETAIL_ACTION(dataMaster.id),
      ({ items }) => send(componentTree(items?.data)),
    );

  return (
    <FormScreen onSave={save} footField={<ModalChecklistStore {...checklist} />}>
      <Row title={component.product_name ?? '-'} image={component.photo_md ?? null} />
      <ComponentFields component={{ ...component, ...values }} onChange={draft.set} />
      {children.length === 0 && (
        <InputList
          title={language.modProduct.setHierarchy}
          data={places}
          value={place}
          onChange={(chosen) => draft.set({ place: chosen })}
        />
      )}
      <DeleteRecord onDelete={() => DELETE_ITEM_PACKET_PRODUCTS_ACTION({ id: dataMaster.id, pk: id })} />
    </FormScreen>
  );
}
