import {
  GET_COLLECTIONS_ACTION,
  SORT_COLLECTION_PRODUCTS_ACTION,
  type CollectionNode,
} from '@/actions/ServiceFacade';
import { TreeEntry, TreeScreen, useMay, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT } from '@/theme';

const ALL = { per_page: 999 };

/** The collections in which the shop shows its products; some lie below others. */
export function CollectionSpecials() {
  const record = useRecord<CollectionNode[]>(() => GET_COLLECTIONS_ACTION(ALL));
  const collections = record.data ?? [];
  const may = useMay('collection');
  const hand = { collections, reload: () => void record.reload() };

  const open = (collection: CollectionNode) =>
    NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', {
      screen: 'EDIT_COLLECTION_SPECIAL_SCREEN',
      params: { ...collection, ...hand },
    });
  const add = () =>
    NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', {
      screen: 'FORM_COLLECTION_SPECIAL_SCREEN',
      params: hand,
    });

  async function sort(sorted_ids: Parameters<typeof SORT_COLLECTION_PRODUCTS_ACTION>[0]['sorted_ids']) {
    const { status } = await SORT_COLLECTION_PRODUCTS_ACTION({ sorted_ids }, ALL);
    if (status) await record.reload();
  }

  return (
    <TreeScreen
      canRefresh
      record={record}
      tree={collections}
      title={language.modProduct.listCollection}
      empty={language.modGlobal.dataNotExist}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={may('store') ? add : undefined}
      addLabel="modProduct.addCollection"
      onSort={may('update') ? sort : undefined}
    >
      {(collection) => (
        <TreeEntry entry={collection} onEdit={may('update') ? () => open(collection) : undefined} />
      )}
    </TreeScreen>
  );
}
