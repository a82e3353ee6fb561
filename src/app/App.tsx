import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { startLanguage } from '@/actions/language';
import { IS_TABLET } from '@/constants/screen';
import { RootNavigator } from '@/navigation/RootNavigator';
import { GestureRoot } from '@/platform/ui/GestureRoot';
import { hideSplash, lockOrientation, swapsFonts } from '@/platform/screen';
import { store } from '@/state';
import { ContainerStyles } from '@/theme';
import { fontFiles } from './fontFiles';

/** The splash screen stays up until the texts and fonts have loaded. */
export function App() {
  const [hasTexts, setTexts] = useState(false);
  const [hasFonts, fontFailure] = useFonts(fontFiles);
  const isReady = hasTexts && (swapsFonts || hasFonts || fontFailure !== null);
  useEffect(() => {
    void startLanguage().finally(() => setTexts(true));
    lockOrientation(IS_TABLET ? 'landscape' : 'portrait');
  }, []);
  useEffect(() => {
    if (isReady) void hideSplash();
  }, [isReady]);
  if (!isReady) return null;
  return (
    <GestureRoot>
      <Provider store={store}>
        <SafeAreaProvider style={ContainerStyles.container}>
          <RootNavigator />
        </SafeAreaProvider>
      </Provider>
    </GestureRoot>
  );
}
