import { StyleSheet, Text, View } from 'react-native';
import type { ThemeColorSet } from '@/actions/ServiceFacade';
import { FormSection, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_SOFT, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { Swatch } from './Swatch';

type Props = { data: ThemeColorSet; onPress: () => void; isActive: boolean };

export const CardCustomColor = ({ data, onPress, isActive }: Props) => (
  <FormSection title={language.modMobileStore.customColors}>
    <Touch onPress={onPress} style={[styles.row, isActive && { borderColor: PRIMARY_COLOR }]}>
      {[data.primary_btn, data.primary_btn_text, data.primary_text, data.secondary_text].map(
        (color, index) => (
          <Swatch key={index} color={color} />
        ),
      )}
      <View style={styles.space} />
      <Text style={[TextStyles.semiBold, { color: PRIMARY_COLOR }]}>{language.modMobileStore.change}</Text>
    </Touch>
  </FormSection>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: SPACE.m,
    borderWidth: 1,
    borderColor: GRAY_SOFT,
    borderRadius: 10,
  },
  space: { flex: 1 },
});
