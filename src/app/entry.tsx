import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { withSettings } from '@/platform/settings';
import { configure } from '@/services/config';
import { App } from './App';
import { openForTests } from './openForTests';
import { StartServices } from './StartServices';

withSettings((settings) => {
  void configure(settings);
  if (!settings.published) openForTests();
  StartServices();
  registerRootComponent(App);
});
