import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MainButton, useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SPACE } from '@/theme';

type Props = {
  /** The news article behind "learn more". */
  slug: string;
  backgroundColor: string;
  /** Colours of the top-right and bottom-left circles. */
  circles: [string, string];
  children: ReactNode;
};

/** Promo page for a feature that is not in the app. */
export function InfoPage({ slug, backgroundColor, circles: [top, low], children }: Props) {
  const { sideMargin } = useScreen();
  const { bottom } = useSafeAreaInsets();
  const learnMore = () =>
    NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen: 'NEWS_SCREEN', params: { slug } });
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <View style={[styles.circle, styles.top, { backgroundColor: top }]} />
      <View style={[styles.circle, styles.low, { backgroundColor: low }]} />
      <ScrollView contentContainerStyle={[styles.content, { marginHorizontal: sideMargin }]}>
        {children}
      </ScrollView>
      <MainButton
        isShadow
        title={language.learn_more}
        onPress={learnMore}
        containerStyle={[
          styles.button,
          { marginHorizontal: SPACE.l + sideMargin, marginBottom: SPACE.m + bottom },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  circle: { position: 'absolute', width: 220, height: 220, borderRadius: 110 },
  top: { top: -130, right: -110 },
  low: { bottom: -110, left: -100 },
  content: { padding: SPACE.xl, gap: SPACE.l },
  button: { height: 48 },
});
