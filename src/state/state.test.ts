import { LANGUAGES } from '@/languages/options';
import { dispatch, store } from '.';
import * as set from './setters';

const start = store.getState();
const some = [{ id: 1 }] as never;

test('a setter ignores an empty value, but accepts an empty list', () => {
  dispatch(set.setNotifications(some));
  const before = store.getState();
  for (const nothing of [set.setNotifications(), set.setLazadaPage(0), set.setStore(undefined)])
    dispatch(nothing);
  expect(store.getState()).toBe(before);
  dispatch(set.setNotifications([]));
  expect(store.getState().notification.notifications).toEqual([]);
});

test('signing out keeps only the language and the safe area insets', () => {
  const insets = { top: 20, bottom: 0 };
  dispatch(set.setStore({ url_id: 'shop' }));
  dispatch(set.setInfoInset(insets));
  dispatch(set.setLanguage({ language: LANGUAGES[1] }));
  for (const fill of [set.setNotifications, set.setCampaign, set.setDashboardF, set.setBannerMobileStore])
    dispatch(fill(some));
  dispatch(set.clearUser());
  expect(store.getState()).toEqual({
    ...start,
    auth: { isAuthenticated: false, user: {}, profile: {}, store: {}, infoStore: {}, stores: [] },
    phoneInfo: { ...start.phoneInfo, insets, language: LANGUAGES[1] },
  });
});
