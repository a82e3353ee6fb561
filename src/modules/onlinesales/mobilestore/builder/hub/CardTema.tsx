import { StyleSheet, Text, View } from 'react-native';
import type { MobileStoreData } from '@/actions/ServiceFacade';
import { img_cardthemename } from '@/assets/builder';
import { EditIcon, Shadowed, useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';
import { Slides } from '../kit/Slides';

export function CardTema({ data: { theme } }: { data: MobileStoreData }) {
  const { activeTheme, lastUpdate } = language.modMobileStore;
  const { isTablet } = useScreen();
  const screenshots = (theme?.screenshots ?? []).map(({ filename }) => filename);
  const edit = () =>
    NavigationService.navigate('MOBILE_STORE_NAVIGATOR', {
      screen: 'EDIT_THEME_MOBILE_STORE_SCREEN',
      params: { mobileStoreTheme: theme ?? undefined },
    });
  return (
    <Shadowed style={styles.card}>
      <Slides
        key={screenshots.join()}
        pictures={screenshots.length > 0 ? screenshots : [img_cardthemename, img_cardthemename]}
        ratio={isTablet ? 0.4 : 0.62}
      />
      <View>
        <View style={styles.head}>
          <Text style={[TextStyles.regular14GreyDark, styles.label]}>{activeTheme}</Text>
          <EditIcon label="modMobileStore.changeTheme" onPress={edit} />
        </View>
        <Text style={TextStyles.bold1}>{theme?.theme_name || '-'}</Text>
        <Text style={TextStyles.regularSmallGreyDark}>
          {lastUpdate}: {(theme?.last_update && formatWithLocale(theme.last_update, 'dd MMM yyyy')) || '-'}
        </Text>
      </View>
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { padding: SPACE.m, gap: SPACE.s, borderRadius: 10 },
  head: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
});
