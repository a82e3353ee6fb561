import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import type { Freshness } from '@/services/freshness';
import { ORANGE, ORANGE_LIGHT, SPACE, TextStyles } from '@/theme';
import { SideButton } from '../buttons/Button';
import { Icon } from '../media/Icon';
import { StaleScope } from './staleScope';

export type Reloadable = Partial<Freshness> & { reload: () => unknown };

/** A banner with a retry button, shown only after a failed reload. */
export const ReloadNotice = ({ of }: { of?: Reloadable }) =>
  of?.hasReloadFailed ? (
    <View aria-live="polite" testID="reload-failed" style={styles.notice}>
      <Icon name="alert-triangle" color={ORANGE} container={styles.icon} />
      <Text style={[TextStyles.regular, styles.grows]}>{language.reloadFailed}</Text>
      <SideButton
        title={language.tryAgain}
        textStyle={TextStyles.semiBold}
        onPress={() => void of.reload()}
      />
    </View>
  ) : null;

/** Dims its parent and blocks its touches. Inside a scroll view, scrolling still works. */
export const StaleCover = () => (
  <Pressable
    testID="stale"
    accessible={false}
    tabIndex={-1}
    style={[StyleSheet.absoluteFill, styles.cover]}
  />
);

/** `ReloadNotice` plus `StaleCover`, for screens that are neither a `Page` nor a `ListScreen`. */
export const StaleFrame = ({ of, children }: { of?: Reloadable; children: ReactNode }) => (
  <View style={styles.grows}>
    <ReloadNotice of={of} />
    <View style={styles.grows}>
      <StaleScope isStale={of?.isStale}>{children}</StaleScope>
      {of?.isStale && <StaleCover />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  grows: { flex: 1 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    backgroundColor: ORANGE_LIGHT,
  },
  icon: { width: 22, height: 22 },
  cover: { zIndex: 10, backgroundColor: '#FFFFFF80' },
});
