import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelectedStore } from '@/state/hooks';
import { GRAY10, GRAY_DARK, PRIMARY_COLOR, TextStyles, WHITE } from '@/theme';
import { readNumber } from '@/utils/values';
import { Icon } from '../media/Icon';
import { Input } from './Input';

type Props = {
  title?: string;
  desc?: string;
  value: number | string;
  onChange: (value: number) => void;
  isPercentage: boolean;
  onSwitch: (isPercentage: boolean) => void;
  /** Defaults to the store's currency. If set, it is also shown as a prefix when `hasTextToggle`. */
  currency?: string;
  /** The base amount. No more than that, or than 100 percent, can be typed; a higher stored value stays. */
  whole?: number;
  /** The toggle shows the currency code and "%" instead of icons. */
  hasTextToggle?: boolean;
  /** Allows only a percentage. */
  isShareOnly?: boolean;
  /** Extra buttons before the toggle. */
  buttons?: ReactNode;
  disabled?: boolean;
};

/** A number field with a toggle between an amount and a percentage. */
export function ShareInput(props: Props) {
  const { isPercentage, onSwitch, currency, whole, onChange, hasTextToggle, isShareOnly, buttons, ...input } =
    props;
  const ofStore = useSelectedStore().currency_id;
  const most = whole && isPercentage ? 100 : whole;
  const part = (isShare: boolean) => {
    const isChosen = isShare === isPercentage;
    const color = isChosen ? WHITE : GRAY_DARK;
    const text = isShare ? '%' : currency || ofStore || 'Rp';
    return (
      <Icon
        source="fa"
        size={14}
        name={isShare ? 'percent' : 'dollar'}
        customIcon={
          hasTextToggle ? () => <Text style={[TextStyles.smallSemiBold, { color }]}>{text}</Text> : undefined
        }
        label={isShare ? 'percentage' : 'amount'}
        color={color}
        disabled={input.disabled}
        // Switching to the current mode would clear the typed value.
        onPress={() => !isChosen && onSwitch(isShare)}
        container={[
          styles.part,
          isShare && styles.last,
          (!isShare || isShareOnly) && styles.first,
          isChosen && (input.disabled ? styles.off : styles.chosen),
        ]}
      />
    );
  };
  return (
    <Input
      {...input}
      decimal
      money={!isPercentage}
      currency={!isPercentage && (currency || !hasTextToggle)}
      maxNumber={most && Math.max(most, readNumber(input.value))}
      onChangeText={onChange}
      renderRightComponent={() => (
        <>
          {buttons}
          <View style={styles.parts}>
            {!isShareOnly && part(false)}
            {part(true)}
          </View>
        </>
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
  },
  part: { width: 40, height: 32, borderRadius: 0 },
  // Rounded one by one: `overflow: 'hidden'` around them would cut off their hit slop.
  first: { borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  last: { borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  chosen: { backgroundColor: PRIMARY_COLOR },
  off: { backgroundColor: GRAY10 },
});
