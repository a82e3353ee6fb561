/*
 * Pairs a switch for unlimited use with a number input that exists only while the switch is off.
 * Both values belong to the caller, so hiding the input does not reset the number.
 */
import { View } from 'react-native';
import { InputMultiplier, SwitchLabel } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = {
  title: string;
  isUnlimited: boolean;
  onSwitch: (isUnlimited: boolean) => void;
  value: number;
  onChange: (value: number) => void;
};

/** How often a promotion can be used, if it isn't without limit. */
export const QuotaField = ({ title, isUnlimited, onSwitch, value, onChange }: Props) => (
  <View>
    <SwitchLabel label={title} desc={language.modGlobal.unlimited} value={isUnlimited} onSwitch={onSwitch} />
    {!isUnlimited && (
      <InputMultiplier
        title={language.partnerListing.times}
        value={value}
        minNumber={1}
        onChangeText={onChange}
      />
    )}
  </View>
);
