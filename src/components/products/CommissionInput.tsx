import { StyleSheet, View } from 'react-native';
import { language } from '@/languages';
import { GRAY10, GRAY_DARK, PRIMARY_COLOR, WHITE } from '@/theme';
import { Input } from '../inputs/Input';
import { Icon } from '../views/Icon';

type Props = {
  value: number;
  onChange: (value: number) => void;
  isPercentage: boolean;
  onSwitch: (isPercentage: boolean) => void;
};

/** What the staff earn for a sale: an amount, or a share of the price. */
export function CommissionInput({ value, onChange, isPercentage, onSwitch }: Props) {
  const part = (isShare: boolean) => {
    const isChosen = isShare === isPercentage;
    return (
      <Icon
        source="fa"
        size={14}
        name={isShare ? 'percent' : 'dollar'}
        label={isShare ? 'productForm.asShare' : 'productForm.asAmount'}
        color={isChosen ? WHITE : GRAY_DARK}
        onPress={() => onSwitch(isShare)}
        container={[styles.part, isChosen && styles.chosen]}
      />
    );
  };
  return (
    <Input
      decimal
      title={language.commission}
      desc={language.commission_desc}
      currency={!isPercentage}
      value={value}
      onChangeText={onChange}
      renderRightComponent={() => (
        <View style={styles.parts}>
          {part(false)}
          {part(true)}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  parts: {
    flexDirection: 'row',
    marginRight: 5,
    borderWidth: 1,
    borderColor: GRAY10,
    borderRadius: 5,
    overflow: 'hidden',
  },
  part: { width: 40, height: 32, borderRadius: 0 },
  chosen: { backgroundColor: PRIMARY_COLOR },
});
