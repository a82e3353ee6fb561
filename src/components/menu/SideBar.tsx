import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { LOGOUT_ACTION } from '@/actions/session';
import { language, textOf } from '@/languages';
import { menuFor } from '@/services/menu';
import type { RootState } from '@/state';
import { TextStyles, WHITE } from '@/theme';
import { Touch } from '../buttons/Touch';
import { Icon } from '../views/Icon';

export function SideBar({ navigation }: DrawerContentComponentProps) {
  const auth = useSelector((state: RootState) => state.auth);
  const insets = useSafeAreaInsets();
  const items = menuFor(auth)
    .flat()
    .flatMap((item) => item.menus ?? [item]);
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={{ paddingTop: insets.top + 12, paddingBottom: insets.bottom }}
    >
      <Text style={[TextStyles.bold2, styles.row]}>{auth.store.name}</Text>
      {items.map((item) => (
        <Touch
          key={item.name + item.route}
          style={styles.row}
          onPress={() => item.route && navigation.navigate(item.route)}
        >
          <Icon name={item.icon ?? 'circle'} />
          <Text style={TextStyles.semiBold}>{textOf(item.name)}</Text>
        </Touch>
      ))}
      <View />
      <Touch style={styles.row} onPress={LOGOUT_ACTION}>
        <Text style={TextStyles.semiBoldRed}>{language.logout}</Text>
      </Touch>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 12 },
});
