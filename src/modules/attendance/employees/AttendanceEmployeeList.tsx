import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { config, GET_ATTENDANCE_STAFFS_ACTION, type AttendanceEmployeeRecord } from '@/actions/ServiceFacade';
import {
  CheckBox,
  FilterSheet,
  ImageFallback,
  ListScreen,
  Row,
  StatusBadge,
  useFilter,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_STAFF, SPACE, WHITE } from '@/theme';
import { isOn } from '@/utils';
import { ModalNewEmployee } from './ModalNewEmployee';
import { ModalPersonnel } from './ModalPersonnel';

export function AttendanceEmployeeList() {
  const filter = useFilter<{ isPersonnel?: true }>();
  const [isPersonnel, setPersonnel] = useState(false);
  const [isAdding, setAdding] = useState(false);
  const list = usePagedList(GET_ATTENDANCE_STAFFS_ACTION, {
    query: {
      sort_column: 'id',
      sort_type: 'desc',
      search: '',
      ...(filter.value?.isPersonnel && { 'search_column[0]': 'is_personnel', 'search_text[0]': 1 }),
    },
  });

  const open = (employee: AttendanceEmployeeRecord) =>
    NavigationService.navigate('STAFF_NAVIGATOR', {
      screen: isOn(employee.is_personnel)
        ? 'DETAIL_STAFF_ATTENDANCE_PERSONNEL_SCREEN'
        : 'DETAIL_STAFF_ATTENDANCE_SCREEN',
      params: { ...employee, title: employee.name },
    });
  const add = (screen: 'ADD_STAFF_ATTENDANCE_SCREEN' | 'ADD_STAFF_ATTENDANCE_PERSONNEL_SCREEN') =>
    NavigationService.navigate('STAFF_NAVIGATOR', { screen });

  return (
    <>
      <ListScreen
        list={list}
        search
        hasBottomBar
        filter={filter}
        count="staff"
        empty={`${language.notFoundStaff}\n${language.notFoundStaffDesc}`}
        emptySearch={language.not_found_staff}
        emptyPicture={IMG_NO_STAFF}
        onAdd={() => (config.PUBLISHED ? add('ADD_STAFF_ATTENDANCE_SCREEN') : setAdding(true))}
        addLabel="addStaff"
      >
        {(employee) => <Employee employee={employee} onPress={() => open(employee)} />}
      </ListScreen>
      <FilterSheet
        {...filter.sheet}
        onClose={(applied, value) =>
          filter.sheet.onClose(applied, value?.isPersonnel ? { isPersonnel: true } : null)
        }
        more={{ isPersonnel }}
        onReset={() => setPersonnel(false)}
      >
        <CheckBox label="Personnel" value={isPersonnel} onChange={setPersonnel} />
      </FilterSheet>
      {!config.PUBLISHED && (
        <>
          <ModalNewEmployee isVisible={isAdding} onClose={() => setAdding(false)} onPick={add} />
          <ModalPersonnel />
        </>
      )}
    </>
  );
}

type EmployeeProps = { employee: AttendanceEmployeeRecord; onPress: () => void };

function Employee({ employee, onPress }: EmployeeProps) {
  const faces = (employee.face_photos ?? []).filter(({ id }) => id);
  return (
    <Row
      title={employee.name || '-'}
      subtitle={employee.department || '-'}
      left={<ImageFallback uri={employee.photo_md} disabled={!employee.photo_md} style={styles.photo} />}
      right={isOn(employee.is_personnel) && <StatusBadge text="Personnel" />}
      onPress={onPress}
    >
      {faces.length > 0 && (
        <View style={styles.faces}>
          {faces.map(({ angle, url_photo }) => (
            <ImageFallback key={angle} uri={url_photo} disabled style={styles.face} />
          ))}
        </View>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  photo: { width: 100, height: 100, borderRadius: 10 },
  faces: { flexDirection: 'row', marginTop: SPACE.xs, paddingLeft: 12 },
  face: { width: 40, height: 40, marginLeft: -12, borderRadius: 20, borderWidth: 2, borderColor: WHITE },
});
