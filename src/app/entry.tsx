import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { withSettings } from '@/platform/settings';
import { configure } from '@/services/config';
import { App } from './App';
import { openForTests } from './openForTests';
import { name } from './record.json';
import { StartServices } from './StartServices';

type LaunchProps = { isHeadless?: boolean };

/** A start in the background, to deliver a message, draws nothing. */
function Root(props: LaunchProps) {
  console.log('[HEADLESS CHECK] : ', props);
  return props.isHeadless ? null : <App />;
}

withSettings((settings) => {
  void configure(settings);
  if (!settings.published) openForTests();
  StartServices();
  // The generated native projects know the root by Expo's own name for it.
  AppRegistry.registerComponent(name, () => Root);
  registerRootComponent(Root);
});
