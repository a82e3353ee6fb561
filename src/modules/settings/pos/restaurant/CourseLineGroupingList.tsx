import {
  GET_COURSE_LINE_GROUPING_ACTION,
  SORT_COURSE_LINE_GROUPING_ACTION,
  type CourseLineGroup,
} from '@/actions/ServiceFacade';
import { Icon, Row, SortScreen, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5, IMG_NO_PRODUCT } from '@/theme';
import { ALL } from './all';

/** The courses of a meal, in the order in which they are served. */
export function CourseLineGroupingList() {
  const record = useRecord<CourseLineGroup[]>(() => GET_COURSE_LINE_GROUPING_ACTION(ALL));
  const reload = () => void record.reload();

  const open = (group: CourseLineGroup) =>
    NavigationService.navigate('POS_NAVIGATOR', {
      screen: 'DETAIL_COURSE_LINE_GROUPING_SCREEN',
      params: { ...group, title: group.name, reload },
    });
  const add = () =>
    NavigationService.navigate('POS_NAVIGATOR', {
      screen: 'FORM_COURSE_LINE_GROUPING_SCREEN',
      params: { reload },
    });

  async function sort(sorted_ids: Parameters<typeof SORT_COURSE_LINE_GROUPING_ACTION>[0]['sorted_ids']) {
    const { status } = await SORT_COURSE_LINE_GROUPING_ACTION({ sorted_ids }, ALL);
    if (status) await record.reload();
  }

  return (
    <SortScreen
      record={record}
      rows={record.data ?? NONE}
      empty={language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={add}
      addLabel="addCourseLineGrouping"
      onSave={sort}
    >
      {(group, handle) => (
        <Row
          title={group.name}
          left={handle}
          aside={<Icon name="edit-2" size={16} color={GRAY5} label="edit" onPress={() => open(group)} />}
          isSortable
        />
      )}
    </SortScreen>
  );
}

const NONE: CourseLineGroup[] = [];
