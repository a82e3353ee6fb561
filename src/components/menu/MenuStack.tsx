import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/services/NavigationService';
import type { Screen } from '../layout/screen';
import { ScreenFrame } from '../layout/ScreenFrame';
import { transitionConfig } from '../layout/transition';
import { NoAccess } from '../feedback/NoAccess';
import { FloatMenu, type FloatMenuItem } from './FloatMenu';
import { MenuRoom } from './menuRoom';

export type MenuScreen = FloatMenuItem & {
  screen: Screen;
  /** False hides a screen that the user has no rights to. */
  shown?: boolean;
  /** The screen's bottom element, which the menu must float above. */
  above?: keyof typeof OFFSETS;
};

type Props = {
  screens: readonly MenuScreen[];
  /** The menu's default offset from the bottom. */
  bottom?: number;
};

const ROOM = 48;
const OFFSETS = { bar: 76, addButton: 84 };

/** A stack navigator whose screens are switched with a `FloatMenu`. */
export function MenuStack({ screens, bottom }: Props) {
  const [Stack] = useState(() => createStackNavigator<Record<string, object | undefined>>());
  const shown = screens.filter((screen) => screen.shown !== false);
  if (shown.length === 0) return <NoAccess />;
  return (
    <View style={styles.fill}>
      <MenuRoom value={ROOM}>
        <Stack.Navigator
          screenOptions={{ ...transitionConfig, headerShown: false }}
          screenLayout={ScreenFrame}
        >
          {shown.map(({ route, screen }) => (
            <Stack.Screen key={route} name={route} component={screen} />
          ))}
        </Stack.Navigator>
      </MenuRoom>
      <FloatMenu
        menus={shown}
        bottom={bottom}
        push={shown.flatMap(({ route, above }) => (above ? { screen: route, value: OFFSETS[above] } : []))}
        // Pop back to a screen that is already in the stack instead of pushing a duplicate.
        onSelect={({ route }) =>
          NavigationService.dispatch({ type: 'NAVIGATE', payload: { name: route, pop: true } })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
