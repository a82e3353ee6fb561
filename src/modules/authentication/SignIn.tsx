import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FocusedStatusBar, useScreen } from '@/components/SharedComponents';
import { BANNER_LOGIN, WHITE } from '@/theme';
import { SignInForm } from './SignInForm';

export function SignIn() {
  const { width, height, isTablet } = useScreen();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, isTablet && styles.row]}>
      <FocusedStatusBar style="dark" />
      <LinearGradient
        colors={['#DDF2FA', '#FFFFFF']}
        style={isTablet ? styles.beside : [styles.behind, { height: width * 0.7 + top }]}
      >
        <Image
          source={BANNER_LOGIN}
          contentFit="cover"
          contentPosition={{ top: '62%', left: '50%' }}
          style={isTablet ? { width: width / 2, height: width / 2 } : styles.fill}
        />
      </LinearGradient>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.fill}
        contentContainerStyle={[styles.content, { paddingTop: isTablet ? height / 3.3 : width * 0.725 }]}
      >
        <View style={[styles.card, { paddingBottom: 16 + bottom }]}>
          <SignInForm />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  row: { flexDirection: 'row' },
  fill: { flex: 1 },
  behind: { position: 'absolute', top: 0, left: 0, right: 0 },
  beside: { flex: 1, justifyContent: 'flex-end' },
  content: { flexGrow: 1 },
  card: {
    flexGrow: 1,
    padding: 24,
    gap: 14,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: WHITE,
  },
});
