import { View } from 'react-native';
import { ChoiceRow, Icon } from '@/components/SharedComponents';
import { PRIMARY_COLOR } from '@/theme';

type Props<Value> = {
  choices: readonly { value: Value; text: string; icon?: string }[];
  chosen?: Value;
  onChoose: (value: Value) => void;
};

export const Choices = <Value extends string | number | boolean>({
  choices,
  chosen,
  onChoose,
}: Props<Value>) => (
  <View role="radiogroup">
    {choices.map(({ value, text, icon }) => (
      <ChoiceRow
        key={String(value)}
        left={
          icon && <Icon name={icon} size={20} color={PRIMARY_COLOR} container={{ width: 28, height: 28 }} />
        }
        title={text}
        mark="dot"
        isChosen={value === chosen}
        onPress={() => onChoose(value)}
      />
    ))}
  </View>
);
