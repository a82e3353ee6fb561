import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_PPOB_SALDO_ACTION, type PPOBBalance } from '@/actions/ServiceFacade';
import { Icon, Shadowed, SkletonView, useRecord, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN1, GREEN_LIGHT2, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

/** Reloads on focus: sales, top-ups and withdrawals all change it. */
export const useBalance = () => useRecord<PPOBBalance>(() => GET_PPOB_SALDO_ACTION(), { onFocus: true });

type Props = {
  balance: LoadedRecord<PPOBBalance>;
  aside?: ReactNode;
  children?: ReactNode;
};

/** A balance that is stale or failed to load shows no number. */
export function Points({ balance, aside, children }: Props) {
  const { data, reload, isStale, hasReloadFailed } = balance;
  const phase = hasReloadFailed ? 'failed' : isStale ? 'loading' : balance.phase;
  return (
    <Shadowed style={styles.card}>
      <View style={styles.line}>
        <Icon name="database" color={GREEN1} container={styles.icon} />
        <View style={styles.texts}>
          {phase === 'loading' ? (
            <SkletonView style={styles.waiting} />
          ) : (
            <Text style={phase === 'failed' ? TextStyles.semiBold : TextStyles.bold3}>
              {phase === 'failed' ? language.loadFailed : `${data?.ftotal_saldo ?? '-'} pts`}
            </Text>
          )}
          <Text style={TextStyles.regularSmallGreyDark}>{language.modMarketplace.yourDepoBalance}</Text>
        </View>
        {phase === 'failed' && (
          <Icon name="refresh-cw" color={PRIMARY_COLOR} label="tryAgain" onPress={() => void reload()} />
        )}
        {aside}
      </View>
      {children}
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.m, padding: SPACE.l, borderRadius: 10, backgroundColor: GREEN_LIGHT2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  icon: { width: 28 },
  texts: { flex: 1, gap: 2 },
  waiting: { width: 140, height: 24, borderRadius: 4 },
});
