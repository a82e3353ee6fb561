import { StyleSheet, Text, View } from 'react-native';
import type { PaymentAccount } from '@/actions/ServiceFacade';
import { EmptyOrError, Shadowed, SkletonView, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, SPACE, TextStyles, WHITE1 } from '@/theme';

type Props = { accounts: LoadedRecord<PaymentAccount[]> };

export function AccountTable({ accounts: { data = [], phase, reload } }: Props) {
  if (phase === 'loading') return <SkletonView style={styles.coming} />;
  if (phase === 'failed') return <EmptyOrError text={language.loadFailed} onRetry={() => void reload()} />;
  return (
    <Shadowed style={styles.table}>
      <View style={[styles.row, styles.head]}>
        <Text style={[TextStyles.semiBold, styles.number]}>{language.accountNo}</Text>
        <Text style={[TextStyles.semiBold, styles.name]}>{language.accountName}</Text>
      </View>
      {data.map(({ id, account_no, account_name }) => (
        <View key={id} style={styles.row}>
          <Text style={[TextStyles.regular14GreyDark, styles.number]}>{account_no}</Text>
          <Text style={[TextStyles.semiBold, styles.name]}>{account_name}</Text>
        </View>
      ))}
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  coming: { height: 140, borderRadius: 10 },
  table: { borderRadius: 10, overflow: 'hidden' },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  head: { borderTopWidth: 0, backgroundColor: WHITE1 },
  number: { width: '35%' },
  name: { flex: 1 },
});
