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

/** A headless start, to deliver a push message, renders nothing. */
function Root(props: LaunchProps) {
  console.log('[HEADLESS CHECK] : ', props);
  return props.isHeadless ? null : <App />;
}

withSettings((settings) => {
  void configure(settings);
  if (!settings.published) openForTests();
  StartServices();
  // The generated native projects expect Expo's default root name, so register under both.
  AppRegistry.registerComponent(name, () => Root);
  registerRootComponent(Root);
});
