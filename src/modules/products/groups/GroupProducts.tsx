import {
  GET_GROUP_PRODUCTS_ACTION,
  SORT_GROUP_PRODUCTS_ACTION,
  type ProductGroupNode,
} from '@/actions/ServiceFacade';
import { TreeEntry, TreeScreen, useRecord, type TreeRow } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_CATEGORY } from '@/theme';

const ALL = { per_page: 999 };

/** The groups that sort the store's products; some lie below others. */
export function GroupProducts() {
  const record = useRecord<ProductGroupNode[]>(() => GET_GROUP_PRODUCTS_ACTION(ALL));
  const groups = record.data ?? [];
  const hand = { groups, reload: () => void record.reload() };

  const open = (group: TreeRow<ProductGroupNode>) =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'EDIT_GROUP_PRODUCT_SCREEN',
      params: { ...group, ...hand, title: group.name },
    });
  const add = () =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'FORM_GROUP_PRODUCT_SCREEN',
      params: { ...hand, title: language.addCategoryTitle },
    });

  return (
    <TreeScreen
      canRefresh
      record={record}
      tree={groups}
      title={language.groupList}
      empty={language.noProductCat}
      emptyPicture={IMG_NO_CATEGORY}
      onAdd={add}
      addLabel="addCategoryTitle"
      onSort={async (sorted_ids) => {
        const { status } = await SORT_GROUP_PRODUCTS_ACTION({ sorted_ids }, ALL);
        if (status) await record.reload();
      }}
    >
      {(group) => <TreeEntry entry={group} onEdit={() => open(group)} />}
    </TreeScreen>
  );
}
