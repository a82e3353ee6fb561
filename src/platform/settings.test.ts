import Constants from 'expo-constants';
import { TurboModuleRegistry } from 'react-native';
import { withSettings } from './settings';

jest.mock('expo-constants', () => ({ __esModule: true, default: {} }));

const METRO = 'http://192.168.1.7:8081/index.bundle?platform=android';
const local = (api: string) => ({ api, static: `${api}/static`, clientSecret: '0'.repeat(40) });
const real = { api: 'https://api.shop.test', clientSecret: 'secret' };

test.each([
  ['a development client', { hostUri: '192.168.1.5:8081' }, METRO, local('http://192.168.1.5:4100')],
  ['a debug build', {}, METRO, local('http://192.168.1.7:4100')],
  ['a release build in an emulator', {}, 'assets://index.android.bundle', local('http://10.0.2.2:4100')],
  [
    'a build with only an address',
    { extra: { settings: { api: 'http://pc:4200' } } },
    METRO,
    local('http://pc:4200'),
  ],
  [
    'a build for the real service',
    { extra: { settings: real } },
    METRO,
    { ...real, static: '', captchaHost: '' },
  ],
])('%s finds its service', (_build, expoConfig, scriptURL, expected) => {
  Object.assign(Constants, { expoConfig });
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValueOnce({ getConstants: () => ({ scriptURL }) });
  const start = jest.fn();
  withSettings(start);
  expect(start).toHaveBeenCalledWith(expect.objectContaining(expected));
});
