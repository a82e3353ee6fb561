import { GET_LAYOUT_RESTO_ACTION, SORT_LAYOUT_RESTO_ACTION, type RestoLayout } from '@/actions/ServiceFacade';
import { Icon, Row, SortScreen, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5, IMG_NO_PRODUCT } from '@/theme';
import { ALL } from './all';

/** The rooms and areas in which guests sit, each with its tables. */
export function LayoutList() {
  const record = useRecord<RestoLayout[]>(() => GET_LAYOUT_RESTO_ACTION(ALL));
  const reload = () => void record.reload();

  const open = ({ id, name, table_name }: RestoLayout) =>
    NavigationService.navigate('POS_NAVIGATOR', {
      screen: 'DETAIL_LAYOUT_SCREEN',
      params: { id, name, table_name, title: name, reload },
    });
  const add = () =>
    NavigationService.navigate('POS_NAVIGATOR', { screen: 'FORM_LAYOUT_SCREEN', params: { reload } });

  async function sort(sorted_ids: Parameters<typeof SORT_LAYOUT_RESTO_ACTION>[0]['sorted_ids']) {
    const { status } = await SORT_LAYOUT_RESTO_ACTION({ sorted_ids }, ALL);
    if (status) await record.reload();
  }

  return (
    <SortScreen
      record={record}
      rows={record.data ?? NONE}
      empty={language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={add}
      addLabel="addLayout"
      onSave={sort}
    >
      {(layout, handle) => (
        <Row
          title={layout.name}
          subtitle={layout.table_name?.split(',').join(', ')}
          left={handle}
          right={<Icon name="chevron-right" color={GRAY5} />}
          onPress={() => open(layout)}
          isSortable
        />
      )}
    </SortScreen>
  );
}

const NONE: RestoLayout[] = [];
