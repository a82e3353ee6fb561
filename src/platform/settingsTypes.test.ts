import { completeSettings } from './settingsTypes';

test('a build for devices can set every setting', () => {
  const { extra } = jest.requireActual('../../app.config.js');
  expect(Object.keys(extra.settings).sort()).toEqual(Object.keys(completeSettings({})).sort());
});

test('a build for the app stores names what merchants would miss', () => {
  const env = { NODE_ENV: 'test', ZEMTAK_PUBLISHED: '1', ZEMTAK_API: 'https://api.shop.test' } as const;
  jest.replaceProperty(process, 'env', env);
  jest.isolateModules(() => {
    const build = () => jest.requireActual('../../app.config.js');
    expect(build).toThrow(/^A published build also needs ZEMTAK_STATIC, .*ZEMTAK_SHOP_DOMAIN/);
  });
});
