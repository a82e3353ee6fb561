import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SwitchLabel } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

export const SwitchLabelYesNo = ({ label, desc, ...props }: ComponentProps<typeof SwitchLabel>) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={[TextStyles.semiBold, props.textStyle]}>{label}</Text>
      {desc ? <Text style={TextStyles.regularSmallGrey}>{desc}</Text> : null}
    </View>
    <Text style={TextStyles.regular}>{props.value ? language.yes : language.no}</Text>
    <SwitchLabel {...props} aria-label={label} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  texts: { flex: 1, gap: 2 },
});
