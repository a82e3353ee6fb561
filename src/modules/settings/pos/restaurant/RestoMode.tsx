import { MenuStack, screen, useRights } from '@/components/SharedComponents';

const screens = {
  layouts: screen(() => import('./LayoutList'), 'LayoutList'),
  settings: screen(() => import('./RestoSetting'), 'RestoSetting'),
  courses: screen(() => import('./CourseLineGroupingList'), 'CourseLineGroupingList'),
};

export function RestoMode() {
  const can = useRights();
  const sees = (module: string) => can({ permission: { module, feature: 'index' } });
  return (
    <MenuStack
      screens={[
        {
          title: 'layout',
          route: 'LAYOUT_SCREEN',
          screen: screens.layouts,
          shown: sees('setting_resto_table'),
          above: 'addButton',
        },
        {
          title: 'setting',
          route: 'SETTING_SCREEN',
          screen: screens.settings,
          shown: ['setting_resto_dinein_takeaway', 'setting_resto_bill', 'setting_resto_local_server'].some(
            sees,
          ),
          above: 'bar',
        },
        {
          title: 'courseLineGrouping',
          route: 'COURSE_LINE_GROUPING_SCREEN',
          screen: screens.courses,
          shown: sees('setting_resto_course_line_grouping'),
          above: 'addButton',
        },
      ]}
    />
  );
}
