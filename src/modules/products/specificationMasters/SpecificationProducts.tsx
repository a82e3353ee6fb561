import {
  GET_SPECIFICATIONS_ACTION,
  SORT_SPECIFICATION_PRODUCTS_ACTION,
  type SpecificationNode,
} from '@/actions/ServiceFacade';
import { TreeEntry, TreeScreen, useRecord, type TreeRow } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT } from '@/theme';

const ALL = { per_page: 999 };

/** What the store's products can say of themselves, such as their origin. */
export function SpecificationProducts() {
  const record = useRecord<SpecificationNode[]>(() => GET_SPECIFICATIONS_ACTION(ALL));
  const specifications = record.data ?? [];
  const hand = { specifications, reload: () => void record.reload() };

  const open = (specification: TreeRow<SpecificationNode>) =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'EDIT_SPECIFICATION_PRODUCT_SCREEN',
      params: { ...specification, ...hand },
    });

  return (
    <TreeScreen
      canRefresh
      record={record}
      tree={specifications}
      title={language.modProduct.listSpec}
      empty={language.modGlobal.dataNotExist}
      emptyPicture={IMG_NO_PRODUCT}
      addLabel="headings.addSpecification"
      onAdd={() =>
        NavigationService.navigate('PRODUCT_NAVIGATOR', {
          screen: 'FORM_SPECIFICATION_PRODUCT_SCREEN',
          params: hand,
        })
      }
      onSort={async (sorted_ids) => {
        const { status } = await SORT_SPECIFICATION_PRODUCTS_ACTION({ sorted_ids }, ALL);
        if (status) await record.reload();
      }}
    >
      {(specification) => <TreeEntry entry={specification} onEdit={() => open(specification)} />}
    </TreeScreen>
  );
}
