import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { startLanguage } from '@/actions/language';
import { IS_TABLET } from '@/constants/screen';
import { RootNavigator } from '@/navigation/RootNavigator';
import { hideSplash, lockOrientation } from '@/platform/screen';
import { store } from '@/state';
import { ContainerStyles } from '@/theme';
import { fontFiles } from './fontFiles';

/** Everything that is drawn. A start in the background, to deliver a message, draws nothing. */
export function App({ isHeadless = false }: { isHeadless?: boolean }) {
  return isHeadless ? null : <Frame />;
}

function Frame() {
  const [hasTexts, setTexts] = useState(false);
  useFonts(fontFiles);
  useEffect(() => {
    void startLanguage().finally(() => setTexts(true));
    void hideSplash();
    lockOrientation(IS_TABLET ? 'landscape' : 'portrait');
  }, []);
  if (!hasTexts) return null;
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>
        <SafeAreaProvider style={ContainerStyles.container}>
          <RootNavigator />
        </SafeAreaProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}
