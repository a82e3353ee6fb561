import {
  GET_SPECIFICATIONS_ACTION,
  SORT_SPECIFICATION_PRODUCTS_ACTION,
  type SpecificationNode,
} from '@/actions/ServiceFacade';
import { TreeEntry, TreeScreen, useSortedRecords, type TreeRow } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT } from '@/theme';

export function SpecificationProducts() {
  const { record, rows, saveOrder } = useSortedRecords(
    GET_SPECIFICATIONS_ACTION,
    SORT_SPECIFICATION_PRODUCTS_ACTION,
  );

  const open = (specification: TreeRow<SpecificationNode>) =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'EDIT_SPECIFICATION_PRODUCT_SCREEN',
      params: { ...specification, specifications: rows },
    });

  return (
    <TreeScreen
      canRefresh
      record={record}
      tree={rows}
      title={language.modProduct.listSpec}
      empty={language.modGlobal.dataNotExist}
      emptyPicture={IMG_NO_PRODUCT}
      addLabel="headings.addSpecification"
      onAdd={() =>
        NavigationService.navigate('PRODUCT_NAVIGATOR', {
          screen: 'FORM_SPECIFICATION_PRODUCT_SCREEN',
          params: { specifications: rows },
        })
      }
      onSort={saveOrder}
    >
      {(specification) => <TreeEntry entry={specification} onEdit={() => open(specification)} />}
    </TreeScreen>
  );
}
