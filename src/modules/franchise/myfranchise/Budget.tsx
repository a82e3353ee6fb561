import { StyleSheet, Text, View } from 'react-native';
import type { BudgetRow, MyFranchiseRecord } from '@/actions/ServiceFacade';
import { Icon, Section } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY10, GRAY3, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { Amount } from '../Amount';
import { BudgetFacts, costsOf } from '../BudgetFacts';

export function Budget({ budgeting, indicator }: MyFranchiseRecord) {
  return (
    <>
      <BudgetFacts budgeting={budgeting} />
      <Section
        title={language.lockingCost}
        action={<Chip isHead text={indicator?.locking_cost_description ?? undefined} />}
      >
        {costsOf(budgeting).map((cost, index) => (
          <CostRow key={index} cost={cost} icon={cost.icon ?? 'money'} />
        ))}
      </Section>
    </>
  );
}

const CostRow = ({ cost, icon }: { cost: BudgetRow; icon: string }) => (
  <View style={[styles.row, styles.lined]}>
    <Icon name={icon} source="fa" color={PRIMARY_COLOR} container={styles.icon} />
    <View style={styles.grows}>
      <Text style={TextStyles.semiBold}>{cost.budgeting_type_name || '-'}</Text>
      <Amount icon="lock" text={cost.fbudgeting_amount} />
      <Amount icon="arrow-up" text={cost.ftransaction_amount} />
    </View>
    <Chip text={`${cost.fpercentage || '-'}  ${cost.fbalance_budgeting_amount || '-'}`} />
  </View>
);

const Chip = ({ text, isHead }: { text?: string; isHead?: boolean }) => (
  <View style={[styles.chip, isHead && styles.head]}>
    <Text style={TextStyles.smallSemiBold}>{text || '-'}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: SPACE.s, paddingVertical: SPACE.s },
  lined: { borderTopWidth: 1, borderTopColor: GRAY3 },
  icon: { width: 28, height: 28 },
  grows: { flex: 1, gap: SPACE.xs },
  head: { marginRight: SPACE.s },
  chip: {
    maxWidth: 170,
    paddingHorizontal: SPACE.s,
    paddingVertical: SPACE.xs,
    borderWidth: 1,
    borderColor: GRAY10,
    borderRadius: 8,
  },
});
