import { SORT_GROUP_LOOKBOOKS_ACTION, type LookBookGroupRecord } from '@/actions/ServiceFacade';
import { Icon, Row, SortScreen, useMay } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT, PRIMARY_COLOR } from '@/theme';
import { ALL, useGroups } from './useGroups';

/** The groups of look books, in the order in which the shop shows them. */
export function GroupLookBooksSpecial() {
  const record = useGroups();
  const may = useMay('lookbookgroup');
  const reload = () => void record.reload();

  const open = (group: LookBookGroupRecord) =>
    NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', {
      screen: 'EDIT_GROUP_LOOKBOOK_SPECIAL_SCREEN',
      params: { ...group, reload },
    });
  const add = () =>
    NavigationService.navigate('SPECIAL_TYPE_NAVIGATOR', {
      screen: 'FORM_GROUP_LOOKBOOK_SPECIAL_SCREEN',
      params: { reload },
    });

  async function sort(sorted_ids: Parameters<typeof SORT_GROUP_LOOKBOOKS_ACTION>[0]['sorted_ids']) {
    const { status } = await SORT_GROUP_LOOKBOOKS_ACTION({ sorted_ids }, ALL);
    if (status) await record.reload();
  }

  return (
    <SortScreen
      record={record}
      rows={record.data ?? NONE}
      count="modGlobal.lookBookGroup"
      empty={language.modProduct.lookBookNotFound}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={may('store') ? add : undefined}
      addLabel="modProduct.addGroupLookBook"
      onSave={may('update') ? sort : undefined}
    >
      {(group, handle) => (
        <Row
          left={handle}
          title={group.name}
          subtitle={counted(group.total_product, 'product')}
          aside={
            may('update') && (
              <Icon name="edit-2" color={PRIMARY_COLOR} label="edit" onPress={() => open(group)} />
            )
          }
        />
      )}
    </SortScreen>
  );
}

const NONE: LookBookGroupRecord[] = [];
