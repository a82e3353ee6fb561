import { Text } from 'react-native';
import { FormSection } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { CustomSlider } from './CustomSlider';
import { radiusConditionValue } from './radius';

type Props = {
  /** In pixels. */
  data: number;
  /** Called with the slider stop, not with pixels. */
  setValue: (stop: number) => void;
};

export const CardCustomRadius = ({ data, setValue }: Props) => (
  <FormSection title={language.modMobileStore.radius}>
    <Text style={TextStyles.regular14GreyDark}>{language.modMobileStore.changeRadius}</Text>
    <CustomSlider value={radiusConditionValue(data)} setValue={setValue} />
  </FormSection>
);
