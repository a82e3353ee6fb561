import { StyleSheet, Text, View } from 'react-native';
import { Icon, Radio, Touch } from '@/components/SharedComponents';
import { BLUE_LIGHT, GRAY10, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

type Props<Value> = {
  choices: readonly { value: Value; text: string; icon?: string }[];
  chosen?: Value;
  onChoose: (value: Value) => void;
};

/** A few answers of which one holds. */
export const Choices = <Value extends string | number | boolean>({
  choices,
  chosen,
  onChoose,
}: Props<Value>) => (
  <View role="radiogroup" style={styles.choices}>
    {choices.map(({ value, text, icon }) => {
      const isChosen = value === chosen;
      return (
        <Touch
          key={String(value)}
          role="radio"
          aria-checked={isChosen}
          onPress={() => onChoose(value)}
          style={[styles.choice, isChosen && styles.chosen]}
        >
          {icon && <Icon name={icon} size={20} color={PRIMARY_COLOR} container={styles.icon} />}
          <Text style={[TextStyles.semiBold, styles.text]}>{text}</Text>
          <Radio active={isChosen} />
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  choices: { gap: SPACE.s },
  choice: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: SPACE.m,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: GRAY10,
  },
  chosen: { borderColor: PRIMARY_COLOR, backgroundColor: BLUE_LIGHT },
  icon: { width: 28, height: 28 },
  text: { flex: 1 },
});
