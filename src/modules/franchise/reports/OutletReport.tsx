/*
 * One row of the outlet report: logo, name, a badge and two amounts from the budget summary. The
 * row only displays what it is given and leaves the press to its parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { OutletReportRow } from '@/actions/ServiceFacade';
import { ImageFallback, Row } from '@/components/SharedComponents';
import { BLACK, ORANGE, SPACE, TextStyles } from '@/theme';
import { Amount } from '../Amount';

type Props = { outlet: OutletReportRow; onPress: () => void };

export function OutletReport({ outlet, onPress }: Props) {
  // An outlet may come without a budget or summary; the fields are then undefined instead of
  // throwing.
  const { ftotal_royalty, ftotal_retained_funds, performance_description } = outlet.budgeting?.summary ?? {};
  // A frozen outlet shows its status on black in place of its performance. `||` turns empty text
  // into a dash as well.
  const isFrozen = outlet.status_added === 'F';
  return (
    <Row
      left={<ImageFallback uri={outlet.logo_md} disabled style={styles.logo} />}
      title={outlet.name || '-'}
      right={
        <View style={[styles.badge, { backgroundColor: isFrozen ? BLACK : ORANGE }]}>
          <Text style={[TextStyles.semiBoldWhite, styles.verdict]}>
            {(isFrozen ? outlet.status_added_desc : performance_description) || '-'}
          </Text>
        </View>
      }
      onPress={onPress}
    >
      <Amount icon="money" source="fa" text={ftotal_royalty} />
      <Amount icon="lock" source="fa" text={ftotal_retained_funds} />
    </Row>
  );
}

/**
 * The radius is half of the 44 wide logo, which makes it a circle.
 */
const styles = StyleSheet.create({
  logo: { width: 44, height: 44, borderRadius: 22 },
  badge: { maxWidth: 120, paddingHorizontal: SPACE.s, paddingVertical: SPACE.xs, borderRadius: 6 },
  verdict: { fontSize: 12, textAlign: 'center' },
});
