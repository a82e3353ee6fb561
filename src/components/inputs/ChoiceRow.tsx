import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GRAY10, GRAY3, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { Icon } from '../media/Icon';
import { Radio } from './Radio';

type Props = {
  left?: ReactNode;
  title: string;
  text?: string;
  isChosen: boolean;
  /** How the chosen row is marked. */
  mark?: 'check' | 'dot';
  color?: string;
  onPress: () => void;
};

/** A row of a radio group. */
export const ChoiceRow = ({
  left,
  title,
  text,
  isChosen,
  mark = 'check',
  color = PRIMARY_COLOR,
  onPress,
}: Props) => (
  <Touch
    role="radio"
    aria-label={text ? `${title} ${text}` : title}
    aria-checked={isChosen}
    onPress={onPress}
    style={styles.row}
  >
    {left}
    <View style={styles.texts}>
      <Text style={TextStyles.semiBold}>{title}</Text>
      {text ? <Text style={TextStyles.regularSmallGreyDark}>{text}</Text> : null}
    </View>
    {mark === 'dot' ? (
      <Radio active={isChosen} color={color} outlineColor={color} />
    ) : (
      <Icon
        source="mi"
        name={isChosen ? 'check-circle' : 'radio-button-unchecked'}
        size={24}
        color={isChosen ? color : GRAY10}
        container={styles.mark}
      />
    )}
  </Touch>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingVertical: SPACE.s,
    borderBottomWidth: 1,
    borderBottomColor: GRAY3,
  },
  texts: { flex: 1, gap: 2 },
  mark: { width: 24 },
});
