import { StyleSheet, Text, View } from 'react-native';
import { GET_SITE_THEME_ACTION, type SiteThemeRow } from '@/actions/ServiceFacade';
import {
  ImageScale,
  ListScreen,
  ModalFilter,
  Shadowed,
  Touch,
  useFilter,
  usePagedList,
  useScreen,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN1, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';

/** These filters are sent as sort columns. */
const kinds = () => [
  { value: '', name: language.all },
  { value: 'is_featured', name: language.featured },
  { value: 'is_popular', name: language.popular },
  { value: 'store_id', name: language.myTheme },
];

export function ChangeSiteTheme() {
  const { navigate } = useStack('ONLINE_STORE_NAVIGATOR');
  const { isTablet } = useScreen();
  const filter = useFilter();
  const list = usePagedList(GET_SITE_THEME_ACTION, { query: { search: '', ...filter.value?.sortType } });
  return (
    <>
      <ListScreen
        list={list}
        empty={language.not_found}
        search
        hasBottomBar
        filter={filter}
        columns={isTablet ? 2 : 1}
      >
        {(theme) => (
          <ThemeCard
            theme={theme}
            onPress={() => navigate('APPLY_THEME_SCREEN', { ...theme, title: theme.name })}
          />
        )}
      </ListScreen>
      <ModalFilter {...filter.sheet} SORT={kinds()} />
    </>
  );
}

const ThemeCard = ({ theme, onPress }: { theme: SiteThemeRow; onPress: () => void }) => (
  <Touch onPress={onPress} pressedOpacity={0.8} style={styles.room}>
    <Shadowed style={styles.card}>
      <ImageScale source={{ uri: theme.photo ?? undefined }} ratio={0.629} style={styles.photo} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[TextStyles.semiBold1, styles.name]}>
          {theme.name}
          {isOn(theme.status) && <Text style={{ color: GREEN1 }}> ({language.used})</Text>}
        </Text>
        <Text style={TextStyles.semiBoldBlue}>{language.free}</Text>
      </View>
    </Shadowed>
  </Touch>
);

const styles = StyleSheet.create({
  room: { flex: 1, padding: SPACE.xs, marginBottom: SPACE.s },
  card: { borderRadius: 10, overflow: 'hidden' },
  photo: { borderRadius: 0 },
  texts: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.m },
  name: { flex: 1 },
});
