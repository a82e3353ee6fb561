import {
  GET_GROUP_LOOKBOOKS_ACTION,
  SORT_GROUP_LOOKBOOKS_ACTION,
  type LookBookGroupRecord,
} from '@/actions/ServiceFacade';
import { EditIcon, Row, SortScreen, useMay, useSortedRecords } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT } from '@/theme';

export function GroupLookBooksSpecial() {
  const { record, rows, saveOrder } = useSortedRecords(
    GET_GROUP_LOOKBOOKS_ACTION,
    SORT_GROUP_LOOKBOOKS_ACTION,
  );
  const may = useMay('lookbookgroup');

  const open = (group: LookBookGroupRecord) =>
    NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', {
      screen: 'EDIT_GROUP_LOOKBOOK_SPECIAL_SCREEN',
      params: group,
    });
  const add = () =>
    NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', {
      screen: 'FORM_GROUP_LOOKBOOK_SPECIAL_SCREEN',
    });

  return (
    <SortScreen
      record={record}
      rows={rows}
      count={language.modProduct.listLookbook}
      empty={language.modProduct.lookBookNotFound}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={may('store') ? add : undefined}
      addLabel="modProduct.addGroupLookBook"
      onSave={may('update') ? saveOrder : undefined}
    >
      {(group, handle) => (
        <Row
          left={handle}
          title={group.name}
          subtitle={counted(group.total_product, 'product')}
          aside={may('update') && <EditIcon onPress={() => open(group)} />}
        />
      )}
    </SortScreen>
  );
}
