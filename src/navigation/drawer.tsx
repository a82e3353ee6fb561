import {
  createDrawerNavigator,
  type DrawerContentComponentProps,
  type DrawerNavigationOptions,
} from '@react-navigation/drawer';
import type { ReactNode } from 'react';
import { IsMenuPage } from '@/components/forms/unsaved';
import { SideMenuWidth } from '@/components/hooks/useScreen';
import { ScreenFrame } from '@/components/layout/ScreenFrame';
import { RightsGate } from './RightsGate';
import { entries, headerOf, type Params, type Route, type RouteTable } from './table';

type DrawerSettings<Routes> = {
  initialRouteName: keyof Routes & string;
  drawerContent: (props: DrawerContentComponentProps) => ReactNode;
  screenOptions: DrawerNavigationOptions;
};

const MENU_WIDTH = 360;

/** Creates a drawer navigator whose screens all use the dashboard header. */
export function makeDrawer<Routes extends object>(
  table: RouteTable<Routes>,
  settings: DrawerSettings<Routes>,
) {
  const Drawer = createDrawerNavigator<Record<string, Params>>();
  const { screenOptions } = settings;
  const isPermanent = screenOptions.drawerType === 'permanent';
  function FeatureDrawer() {
    return (
      <SideMenuWidth value={isPermanent ? MENU_WIDTH : 0}>
        <Drawer.Navigator
          {...settings}
          screenOptions={
            isPermanent ? { ...screenOptions, drawerStyle: { width: MENU_WIDTH } } : screenOptions
          }
          backBehavior="history"
          detachInactiveScreens
          screenLayout={({ route, children }) => (
            <ScreenFrame isTab={isPermanent} route={route}>
              <RightsGate route={route.name} fallback={settings.initialRouteName}>
                <IsMenuPage value>{children}</IsMenuPage>
              </RightsGate>
            </ScreenFrame>
          )}
        >
          {entries(table).map(([name, route]) => (
            <Drawer.Screen key={name} name={name} component={route.screen} options={headerOf(route)} />
          ))}
        </Drawer.Navigator>
      </SideMenuWidth>
    );
  }
  return Object.assign(FeatureDrawer, { table: table as Record<string, Route> });
}
