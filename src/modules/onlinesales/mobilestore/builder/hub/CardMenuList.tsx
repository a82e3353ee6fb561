import { StyleSheet, Text, View } from 'react-native';
import type { MobileStoreData } from '@/actions/ServiceFacade';
import { Icon, Touch } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY1, PRIMARY_COLOR, SHADOW, SPACE, TextStyles, WHITE } from '@/theme';

const PARTS = [
  ['home', 'home', 'home_section_count', 'section', 'notYetHome', 'DASHBOARD_MOBILE_STORE_SCREEN'],
  ['banner', 'image', 'banner_count', 'banner', 'notYetBanner', 'BANNER_MOBILE_STORE_SCREEN'],
  [
    'navigation',
    'navigation',
    'navigation_count',
    'menu',
    'notYetNavigation',
    'NAVIGATION_MOBILE_STORE_SCREEN',
  ],
  ['highlight', 'box', 'highlight_count', 'highlight', 'notYetHighlight', 'HIGHLIGHT_MOBILE_STORE_SCREEN'],
  ['settings', 'settings', 'setting_count', 'settings', 'notYetSetting', 'SETTING_MOBILE_STORE_SCREEN'],
  ['lookbook', 'layout', 'lookbook_count', 'lookbook', 'notYetLookbook', 'LOOKBOOK_MOBILE_STORE_SCREEN'],
] as const;

type Props = Partial<Pick<MobileStoreData, 'count'>> & { hasFailed: boolean };

export function CardMenuList({ count, hasFailed }: Props) {
  const texts = language.modMobileStore;
  return (
    <View style={styles.grid}>
      {PARTS.map(([name, icon, field, word, none, screen], index) => (
        <Touch
          key={name}
          onPress={() => NavigationService.navigate('MOBILE_STORE_NAVIGATOR', { screen })}
          pressedOpacity={0.8}
          style={[styles.card, index === 0 && styles.wide]}
        >
          <Icon name={icon} size={20} color={PRIMARY_COLOR} container={styles.icon} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={[TextStyles.bold1, { color: PRIMARY_COLOR }]}>
              {texts[name]}
            </Text>
            <Text numberOfLines={2} style={TextStyles.regularSmallGreyDark}>
              {Number(count?.[field]) > 0
                ? counted(count?.[field], `modMobileStore.${word}`)
                : hasFailed
                  ? '-'
                  : texts[none]}
            </Text>
          </View>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.m },
  card: {
    flexGrow: 1,
    flexBasis: '45%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 72,
    padding: SPACE.m,
    borderRadius: 10,
    borderWidth: 0.5,
    borderColor: GRAY1,
    backgroundColor: WHITE,
    ...SHADOW.soft,
  },
  wide: { flexBasis: '100%' },
  icon: { width: 32 },
  texts: { flex: 1, gap: 2 },
});
