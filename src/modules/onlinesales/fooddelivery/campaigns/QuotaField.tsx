import { StyleSheet, Text, View } from 'react-native';
import { CheckBox, InputMultiplier } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = {
  title: string;
  isUnlimited: boolean;
  onSwitch: (isUnlimited: boolean) => void;
  value: number;
  onChange: (value: number) => void;
};

export const QuotaField = ({ title, isUnlimited, onSwitch, value, onChange }: Props) => (
  <View style={styles.field}>
    <View style={styles.head}>
      <Text style={[TextStyles.semiBold, styles.title]}>{title}</Text>
      <CheckBox label={language.modGlobal.unlimited} value={isUnlimited} onChange={onSwitch} />
    </View>
    {!isUnlimited && (
      <InputMultiplier
        whole
        title={language.partnerListing.times}
        value={value}
        minNumber={1}
        onChangeText={onChange}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  field: { gap: SPACE.xs },
  head: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  title: { flex: 1 },
});
