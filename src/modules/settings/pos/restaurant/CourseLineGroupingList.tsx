import {
  GET_COURSE_LINE_GROUPING_ACTION,
  SORT_COURSE_LINE_GROUPING_ACTION,
  type CourseLineGroup,
} from '@/actions/ServiceFacade';
import { Icon, OrderedList, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5 } from '@/theme';

const ALL = { per_page: 999 };

const open = (group: CourseLineGroup) =>
  NavigationService.navigate('POS_NAVIGATOR', {
    screen: 'DETAIL_COURSE_LINE_GROUPING_SCREEN',
    params: { ...group, title: group.name },
  });
const add = () => NavigationService.navigate('POS_NAVIGATOR', { screen: 'FORM_COURSE_LINE_GROUPING_SCREEN' });

/** The courses of a meal, in serving order. */
export const CourseLineGroupingList = () => (
  <OrderedList<CourseLineGroup>
    read={() => GET_COURSE_LINE_GROUPING_ACTION(ALL)}
    sort={(order) => SORT_COURSE_LINE_GROUPING_ACTION(order, ALL)}
    onAdd={add}
    addLabel="addCourseLineGrouping"
    empty={language.emptyLists.courseGroups}
  >
    {(group, handle) => (
      <Row
        title={group.name}
        left={handle}
        aside={<Icon name="edit-2" size={16} color={GRAY5} label="edit" onPress={() => open(group)} />}
        isSortable
      />
    )}
  </OrderedList>
);
