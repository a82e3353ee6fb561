import { StyleSheet, Text, View } from 'react-native';
import { GET_GROUP_PRODUCTS_ACTION, type ProductGroupNode } from '@/actions/ServiceFacade';
import { Icon, TreeScreen, useRecord, type TreeRow } from '@/components/SharedComponents';
import { SORT_GROUP_PRODUCTS_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_CATEGORY, PRIMARY_COLOR, TextStyles } from '@/theme';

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
      {(group) => (
        <>
          <View style={styles.texts}>
            <Text numberOfLines={2} style={TextStyles.semiBold}>
              {group.name}
            </Text>
            <Text style={TextStyles.regularSmallGreyDark}>
              {group.total_product ?? 0} {language.product.toLowerCase()}
            </Text>
          </View>
          <Icon name="edit-2" color={PRIMARY_COLOR} label="edit" onPress={() => open(group)} />
        </>
      )}
    </TreeScreen>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: 2 } });
