import {
  GET_COLLECTIONS_ACTION,
  SORT_COLLECTION_PRODUCTS_ACTION,
  type CollectionNode,
} from '@/actions/ServiceFacade';
import { TreeEntry, TreeScreen, useMay, useSortedRecords } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT } from '@/theme';

export function CollectionSpecials() {
  const { record, rows, saveOrder } = useSortedRecords(
    GET_COLLECTIONS_ACTION,
    SORT_COLLECTION_PRODUCTS_ACTION,
  );
  const may = useMay('collection');

  const open = (collection: CollectionNode) =>
    NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', {
      screen: 'EDIT_COLLECTION_SPECIAL_SCREEN',
      params: { ...collection, collections: rows },
    });
  const add = () =>
    NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', {
      screen: 'FORM_COLLECTION_SPECIAL_SCREEN',
      params: { collections: rows },
    });

  return (
    <TreeScreen
      canRefresh
      record={record}
      tree={rows}
      title={language.modProduct.listCollection}
      empty={language.modGlobal.dataNotExist}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={may('store') ? add : undefined}
      addLabel="modProduct.addCollection"
      onSort={may('update') ? saveOrder : undefined}
    >
      {(collection) => (
        <TreeEntry entry={collection} onEdit={may('update') ? () => open(collection) : undefined} />
      )}
    </TreeScreen>
  );
}
