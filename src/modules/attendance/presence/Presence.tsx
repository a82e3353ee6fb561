import { StyleSheet, View } from 'react-native';
import {
  config,
  DOWNLOAD_ATTENDANCE_PRESENCES_ACTION,
  GET_ATTENDANCE_PRESENCES_ACTION,
  type PresenceRecord,
} from '@/actions/ServiceFacade';
import {
  Icon,
  InputDateRange,
  ListScreen,
  ModalExportOptions,
  Row,
  TODAY,
  usePagedList,
  usePeriod,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_ATTENDANCE, SPACE } from '@/theme';
import { PresenceTimes } from './PresenceTimes';

const detailOf = {
  A: 'DETAIL_PRESENCE_ATTENDANCE_SCREEN',
  E: 'DETAIL_PRESENCE_PERSONNEL_SCREEN',
  P: 'DETAIL_PRESENCE_POS_SCREEN',
} as const;

/** Published builds use one detail screen for all sources. */
const pageOf = ({ source }: PresenceRecord) =>
  (!config.PUBLISHED && detailOf[source as keyof typeof detailOf]) || 'DETAIL_PRESENCE_SCREEN';

export function Presence() {
  const period = usePeriod(TODAY, { hasAll: true });
  const query = {
    sort_date: '1',
    sort_type_date: 'desc',
    sort_employee_name: '1',
    sort_type_employee_name: 'asc',
    start_date: period.range?.startDate ?? '',
    end_date: period.range?.endDate ?? '',
    per_page: 15,
  };
  const list = usePagedList(GET_ATTENDANCE_PRESENCES_ACTION, { query });

  function exportAs(type: string) {
    const fileName = `${language.attandance}_${query.start_date}.${type}`;
    void DOWNLOAD_ATTENDANCE_PRESENCES_ACTION({ ...query, type }, fileName);
  }

  return (
    <ListScreen
      list={list}
      empty={`${language.nobodyCheckIn}\n${language.employeeAttendanceListedHere}`}
      emptyPicture={IMG_NO_ATTENDANCE}
      top={
        <View style={styles.top}>
          <InputDateRange type={1} {...period.field} />
          <ModalExportOptions title={language.modAttend.exportAttendance} onSelect={exportAs} />
        </View>
      }
      onAdd={() => NavigationService.navigate('STAFF_NAVIGATOR', { screen: 'ADD_PRESENCE_SCREEN' })}
      addLabel="addPresence"
    >
      {(presence) => (
        <Row
          title={presence.employee_name || '-'}
          subtitle={presence.fdatetime?.replace(/,\s*/, ', ')}
          right={
            <>
              <PresenceTimes presence={presence} />
              <Icon name="chevron-right" container={{ width: 20 }} />
            </>
          }
          onPress={() =>
            NavigationService.navigate('STAFF_NAVIGATOR', {
              screen: pageOf(presence),
              params: { ...presence, title: presence.name || language.changePresence },
            })
          }
        />
      )}
    </ListScreen>
  );
}

const styles = StyleSheet.create({ top: { gap: SPACE.m, marginBottom: SPACE.m } });
