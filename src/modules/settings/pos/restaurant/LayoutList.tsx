import { GET_LAYOUT_RESTO_ACTION, SORT_LAYOUT_RESTO_ACTION, type RestoLayout } from '@/actions/ServiceFacade';
import { Icon, OrderedList, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5 } from '@/theme';

const ALL = { per_page: 999 };

const open = ({ id, name }: RestoLayout) =>
  NavigationService.navigate('POS_NAVIGATOR', {
    screen: 'DETAIL_LAYOUT_SCREEN',
    params: { id, title: name },
  });

export const LayoutList = () => (
  <OrderedList<RestoLayout>
    read={() => GET_LAYOUT_RESTO_ACTION(ALL)}
    sort={(order) => SORT_LAYOUT_RESTO_ACTION(order, ALL)}
    onAdd={() => NavigationService.navigate('POS_NAVIGATOR', { screen: 'FORM_LAYOUT_SCREEN' })}
    addLabel="addLayout"
    empty={language.emptyLists.tableLayouts}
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
  </OrderedList>
);
