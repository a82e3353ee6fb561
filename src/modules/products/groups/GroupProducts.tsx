import {
  GET_GROUP_PRODUCTS_ACTION,
  SORT_GROUP_PRODUCTS_ACTION,
  type ProductGroupNode,
} from '@/actions/ServiceFacade';
import { TreeEntry, TreeScreen, useSortedRecords, type TreeRow } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_CATEGORY } from '@/theme';

export function GroupProducts() {
  const { record, rows, saveOrder } = useSortedRecords(GET_GROUP_PRODUCTS_ACTION, SORT_GROUP_PRODUCTS_ACTION);

  const open = (group: TreeRow<ProductGroupNode>) =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'EDIT_GROUP_PRODUCT_SCREEN',
      params: { ...group, groups: rows, title: group.name },
    });
  const add = () =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'FORM_GROUP_PRODUCT_SCREEN',
      params: { groups: rows, title: language.addCategoryTitle },
    });

  return (
    <TreeScreen
      canRefresh
      record={record}
      tree={rows}
      title={language.groupList}
      empty={language.noProductCat}
      emptyPicture={IMG_NO_CATEGORY}
      onAdd={add}
      addLabel="addCategoryTitle"
      onSort={saveOrder}
    >
      {(group) => <TreeEntry entry={group} onEdit={() => open(group)} />}
    </TreeScreen>
  );
}
