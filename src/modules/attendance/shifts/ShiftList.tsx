import { GET_ATTENDANCE_SHIFT_ACTION } from '@/actions/ServiceFacade';
import { Icon, ListScreen, Row, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_ATTENDANCE } from '@/theme';
import { ClockBadge } from '../ClockBadge';
import { shiftHours } from '../clock';

export function ShiftList() {
  const list = usePagedList(GET_ATTENDANCE_SHIFT_ACTION);
  return (
    <ListScreen
      list={list}
      empty={language.emptyLists.shifts}
      emptyPicture={IMG_NO_ATTENDANCE}
      onAdd={() => NavigationService.navigate('STAFF_NAVIGATOR', { screen: 'ADD_SHIFT_SCREEN' })}
      addLabel="addShift"
    >
      {(shift) => (
        <Row
          title={shift.name}
          right={
            <>
              <ClockBadge text={shiftHours(shift)} />
              <Icon name="chevron-right" container={{ width: 20 }} />
            </>
          }
          onPress={() =>
            NavigationService.navigate('STAFF_NAVIGATOR', {
              screen: 'DETAIL_SHIFT_SCREEN',
              params: { ...shift, title: shift.name },
            })
          }
        />
      )}
    </ListScreen>
  );
}
