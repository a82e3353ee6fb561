/*
 * Shows one outlet's results for a period: the main figures, then a table of costs with their
 * share and amount. Everything comes from the route parameters, so nothing is requested here. The
 * footer goes back or passes the same record on to the edit screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import {
  Foot,
  Icon,
  MainButton,
  Page,
  periodText,
  Shadowed,
  SideButton,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, GRAY_DARK, SPACE, TextStyles, WHITE1 } from '@/theme';
import { BudgetFacts, costsOf } from '../BudgetFacts';

export function ReportFranchisorDetail() {
  // `date` is the range that was selected in the report when the row was pressed; it is only
  // displayed here.
  const { title, date, dataOutlet } = useParams(
    'REPORT_FRANCHISOR_NAVIGATOR',
    'DETAIL_REPORT_FRANCHISOR_SCREEN',
  );
  const { navigate, goBack } = useStack('REPORT_FRANCHISOR_NAVIGATOR');
  // Province and category aren't part of the budget, so they are handed to `BudgetFacts` as extra
  // rows.
  const { budgeting, state_name, category } = dataOutlet;
  // The header and the cost rows use the same column styles, which keeps them aligned. A line
  // without an icon starts with its name, and an empty name, percentage or amount becomes a dash.
  // The index can serve as key because the rows hold no state. The dividing border starts at index
  // 1, so the first row has none below the header.
  return (
    <Page
      foot={
        <Foot>
          <SideButton
            title={language.modGlobal.cancel}
            onPress={() => goBack()}
            containerStyle={styles.grows}
          />
          <MainButton
            title={language.modGlobal.edit}
            onPress={() => navigate('EDIT_REPORT_FRANCHISOR_SCREEN', { title, dataOutlet })}
            containerStyle={styles.grows}
          />
        </Foot>
      }
    >
      <Text style={TextStyles.semiBold1}>{periodText(date)}</Text>
      <BudgetFacts
        budgeting={budgeting}
        more={[
          { icon: 'map-marker', label: language.province, value: state_name },
          { icon: 'tag', label: language.modFranchise.outletCategory, value: category },
        ]}
      />
      <Shadowed style={styles.card}>
        <View style={[styles.line, styles.head]}>
          <Text style={[TextStyles.semiBold, styles.grows]}>{language.lockingCost}</Text>
          <Text style={[TextStyles.semiBold, styles.share]}>{language.percentage}</Text>
          <Text style={[TextStyles.semiBold, styles.grows, styles.end]}>{language.budgeting}</Text>
        </View>
        {costsOf(budgeting).map((line, index) => (
          <View key={index} style={[styles.line, index > 0 && styles.next]}>
            <View style={[styles.grows, styles.name]}>
              {line.icon && (
                <Icon size={14} color={GRAY_DARK} name={line.icon} source="fa" container={styles.icon} />
              )}
              <Text style={[TextStyles.regular, styles.grows]}>{line.budgeting_type_name || '-'}</Text>
            </View>
            <Text style={[TextStyles.regular, styles.share]}>{line.fpercentage || '-'}</Text>
            <Text style={[TextStyles.semiBold, styles.grows, styles.end]}>
              {line.fbalance_budgeting_amount || '-'}
            </Text>
          </View>
        ))}
      </Shadowed>
    </Page>
  );
}

/**
 * `grows` gives the name and the amount equal parts of the width that `share` leaves over. `share`
 * has a minimum width, so short percentages such as 5% and 40% end at the same edge, and
 * `overflow` clips the header's background to the card's rounded corners.
 */
const styles = StyleSheet.create({
  grows: { flex: 1 },
  card: { borderRadius: 10, overflow: 'hidden' },
  line: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
  },
  next: { borderTopWidth: 1, borderTopColor: GRAY3 },
  head: { backgroundColor: WHITE1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  icon: { width: 20, height: 20 },
  share: { minWidth: 48, textAlign: 'right' },
  end: { textAlign: 'right' },
});
