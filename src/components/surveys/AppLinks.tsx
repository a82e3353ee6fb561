/*
 * Shows store badges that open a download page, grouped by app in two columns with a line between
 * them. `AppLinks` lays out the columns, and each `AppBadge` decides for itself whether it may
 * appear. A press goes through `closeThen`, which receives the opening of the page as a callback.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { system } from '@/platform/system';
import { config } from '@/services/config';
import { openPage } from '@/services/pages';
import {
  GRAY1,
  IcGetAppstore,
  IcGetGoogleplay,
  IcGetMicrosoft,
  SPACE,
  TextStyles,
  type Picture,
} from '@/theme';
import { Touch } from '../buttons/Touch';
import { useCloseThen } from '../overlays/Modal';

/**
 * The keys serve as the page names for `openPage` and as test IDs; the values are the labels read
 * out by screen readers, since a badge is just a picture.
 */
const PAGES = {
  posStorePage: 'Zemtak POS, Google Play',
  posAppStorePage: 'Zemtak POS, App Store',
  posWindowsPage: 'Zemtak POS, Microsoft Windows',
  playStorePage: 'Zemtak Office, Google Play',
  appStorePage: 'Zemtak Office, App Store',
};

type BadgeProps = { page: keyof typeof PAGES; picture: Picture; height: number };

/** A link to an app store. The App Store forbids mentioning the other stores. */
export function AppBadge({ page, picture, height }: BadgeProps) {
  // The hook has to run before the early return below, because React needs the same hooks on every
  // render.
  const closeThen = useCloseThen();
  // The store is recognised by comparing the picture itself, so an App Store badge must be passed
  // `IcGetAppstore` and not a copy. In a published iOS build both Google Play badges and the
  // Microsoft one vanish; elsewhere all five show.
  if (picture !== IcGetAppstore && config.PUBLISHED && system === 'ios') return null;
  return (
    <Touch
      role="link"
      testID={page}
      aria-label={PAGES[page]}
      onPress={() => closeThen(() => openPage(page), 0)}
    >
      <Image source={picture} contentFit="contain" style={{ width: 95, height }} />
    </Touch>
  );
}

/** Store links for the POS app and this app. */
export const AppLinks = () => (
  <View style={styles.apps}>
    <View style={styles.app}>
      <Text style={TextStyles.semiBold}>Zemtak POS</Text>
      <AppBadge page="posStorePage" picture={IcGetGoogleplay} height={27} />
      <AppBadge page="posWindowsPage" picture={IcGetMicrosoft} height={28} />
      <AppBadge page="posAppStorePage" picture={IcGetAppstore} height={35} />
    </View>
    <View style={styles.line} />
    <View style={styles.app}>
      <Text style={TextStyles.semiBold}>Zemtak Office</Text>
      <AppBadge page="playStorePage" picture={IcGetGoogleplay} height={27} />
      <AppBadge page="appStorePage" picture={IcGetAppstore} height={28} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  apps: { flexDirection: 'row', gap: SPACE.m },
  app: { flex: 1, alignItems: 'center', gap: SPACE.s },
  line: { width: 1, backgroundColor: GRAY1 },
});
