import { GET_LAYOUT_RESTO_ACTION, SORT_LAYOUT_RESTO_ACTION, type RestoLayout } from '@/actions/ServiceFacade';
import { Icon, OrderedList, Row } from '@/components/SharedComponents';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5 } from '@/theme';

const ALL = { per_page: 999 };

const open = ({ id, name, table_name }: RestoLayout, reload: () => void) =>
  NavigationService.navigate('POS_NAVIGATOR', {
    screen: 'DETAIL_LAYOUT_SCREEN',
    params: { id, name, table_name, title: name, reload },
  });

export const LayoutList = () => (
  <OrderedList<RestoLayout>
    read={() => GET_LAYOUT_RESTO_ACTION(ALL)}
    sort={(order) => SORT_LAYOUT_RESTO_ACTION(order, ALL)}
    onAdd={(reload) =>
      NavigationService.navigate('POS_NAVIGATOR', { screen: 'FORM_LAYOUT_SCREEN', params: { reload } })
    }
    addLabel="addLayout"
  >
    {(layout, handle, reload) => (
      <Row
        title={layout.name}
        subtitle={layout.table_name?.split(',').join(', ')}
        left={handle}
        right={<Icon name="chevron-right" color={GRAY5} />}
        onPress={() => open(layout, reload)}
        isSortable
      />
    )}
  </OrderedList>
);
