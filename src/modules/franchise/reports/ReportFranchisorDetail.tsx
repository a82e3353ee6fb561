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
import { GRAY3, GRAY_DARK, ORANGE, SPACE, TextStyles, WHITE1 } from '@/theme';

const LINE_ICONS = [
  { name: 'arrow-down' },
  { name: 'cube', source: 'fa' },
  { name: 'building', source: 'fa' },
  { name: 'money', source: 'fa' },
];

/** How the turnover of an outlet was split in a period. */
export function ReportFranchisorDetail() {
  const { title, date, dataOutlet, reload } = useParams(
    'REPORT_FRANCHISOR_NAVIGATOR',
    'DETAIL_REPORT_FRANCHISOR_SCREEN',
  );
  const { navigate, goBack } = useStack('REPORT_FRANCHISOR_NAVIGATOR');
  const { summary = {}, detail = [] } = dataOutlet.budgeting ?? {};
  const facts = [
    { icon: { name: 'money', source: 'fa' }, label: language.totalRoyalty, value: summary.ftotal_royalty },
    {
      icon: { name: 'lock', source: 'fa' },
      label: language.totalRetainedFunds,
      value: summary.ftotal_retained_funds,
    },
    {
      icon: { name: 'rocket', source: 'fa' },
      label: language.totalOmset,
      value: summary.ftotal_amount_omset,
    },
    {
      icon: { name: 'circle', source: 'fa', color: ORANGE },
      label: language.outletPerformance,
      value: summary.performance_description,
    },
    { icon: { name: 'map-pin' }, label: language.modGlobal.city, value: dataOutlet.state_name },
    { icon: { name: 'package' }, label: language.modFranchise.outletCategory, value: dataOutlet.category },
  ];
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
            onPress={() => navigate('EDIT_REPORT_FRANCHISOR_SCREEN', { title, dataOutlet, reload })}
            containerStyle={styles.grows}
          />
        </Foot>
      }
    >
      <Text style={TextStyles.semiBold1}>{periodText(date)}</Text>
      <Shadowed style={styles.card}>
        {facts.map(({ icon, label, value }, index) => (
          <View key={label} style={[styles.line, index > 0 && styles.next]}>
            <Icon size={16} color={GRAY_DARK} {...icon} container={styles.icon} />
            <Text style={[TextStyles.regular14GreyDark, styles.grows]}>{label}</Text>
            <Text style={[TextStyles.semiBold, styles.value]}>{value || '-'}</Text>
          </View>
        ))}
      </Shadowed>
      <Shadowed style={styles.card}>
        <View style={[styles.line, styles.head]}>
          <Text style={[TextStyles.semiBold, styles.grows]}>{language.lockingCost}</Text>
          <Text style={[TextStyles.semiBold, styles.grows, styles.end]}>{language.percentage}</Text>
          <Text style={[TextStyles.semiBold, styles.grows, styles.end]}>{language.budgeting}</Text>
        </View>
        {[...detail].reverse().map((line, index) => (
          <View key={index} style={[styles.line, index > 0 && styles.next]}>
            <View style={[styles.grows, styles.name]}>
              {LINE_ICONS[index] && (
                <Icon size={14} color={GRAY_DARK} {...LINE_ICONS[index]} container={styles.icon} />
              )}
              <Text style={[TextStyles.regular, styles.grows]}>{line.budgeting_type_name || '-'}</Text>
            </View>
            <Text style={[TextStyles.regular, styles.grows, styles.end]}>{line.fpercentage || '-'}</Text>
            <Text style={[TextStyles.semiBold, styles.grows, styles.end]}>
              {line.fbalance_budgeting_amount || '-'}
            </Text>
          </View>
        ))}
      </Shadowed>
    </Page>
  );
}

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
  value: { flexShrink: 1, textAlign: 'right' },
  end: { textAlign: 'right' },
});
