import { completeSettings } from './settingsTypes';

test('a build for devices can set every setting', () => {
  const { extra } = jest.requireActual('../../app.config.js');
  expect(Object.keys(extra.settings).sort()).toEqual(Object.keys(completeSettings({})).sort());
});
