import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MainButton, useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SPACE } from '@/theme';

type Props = {
  /** The article of the news that tells more. */
  slug: string;
  ground: string;
  /** The circles in the corners: at the top right, at the bottom left. */
  circles: [string, string];
  children: ReactNode;
};

/** Presents a feature that the app itself doesn't have. */
export function InfoPage({ slug, ground, circles: [top, low], children }: Props) {
  const { sideMargin } = useScreen();
  const { bottom } = useSafeAreaInsets();
  const learnMore = () =>
    NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen: 'NEWS_SCREEN', params: { slug } });
  return (
    <View style={[styles.page, { backgroundColor: ground }]}>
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
