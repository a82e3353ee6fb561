import { StyleSheet, View } from 'react-native';
import { GRAY10, GRAY_DARK, PRIMARY_COLOR, WHITE } from '@/theme';
import { Icon } from '../views/Icon';
import { Input } from './Input';

type Props = {
  title: string;
  desc?: string;
  value: number | string;
  onChange: (value: number) => void;
  isPercentage: boolean;
  onSwitch: (isPercentage: boolean) => void;
  /** Of an amount; that of the store unless told otherwise. */
  currency?: string;
  /** What it is taken from: it can't be more. */
  whole?: number;
};

/** An amount, or a share of something. */
export function ShareInput({ isPercentage, onSwitch, currency, whole, onChange, ...input }: Props) {
  const part = (isShare: boolean) => {
    const isChosen = isShare === isPercentage;
    return (
      <Icon
        source="fa"
        size={14}
        name={isShare ? 'percent' : 'dollar'}
        label={isShare ? 'percentage' : 'amount'}
        color={isChosen ? WHITE : GRAY_DARK}
        onPress={() => onSwitch(isShare)}
        container={[styles.part, isChosen && styles.chosen]}
      />
    );
  };
  return (
    <Input
      {...input}
      decimal
      currency={!isPercentage && (currency || true)}
      maxNumber={whole && isPercentage ? 100 : whole}
      onChangeText={(typed, _item, byUser) => byUser && onChange(typed)}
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
