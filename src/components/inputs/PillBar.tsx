import { ScrollView, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import type { Id } from '@/state/records';
import { BLACK, BLUE_LIGHT, PRIMARY_COLOR, SPACE, TextStyles, WHITE1 } from '@/theme';
import { sameId } from '@/utils/values';
import { Touch } from '../buttons/Touch';

type Option = { id: Id; name: string };
type Props<Item> = {
  options: readonly Item[];
  chosen: Id;
  onChoose: (option: Item) => void;
  style?: StyleProp<ViewStyle>;
};

/** A horizontally scrolling row of filter pills. */
export const PillBar = <Item extends Option>({ options, chosen, onChoose, style }: Props<Item>) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={[styles.strip, style]}
    contentContainerStyle={styles.pills}
  >
    {options.map((option) => (
      <TopOptionButton
        key={option.id}
        dataSingle={option}
        idOpsi={chosen}
        onClickOptionButton={() => onChoose(option)}
      />
    ))}
  </ScrollView>
);

type PillProps = { dataSingle: Option; idOpsi: Id; onClickOptionButton: () => void };

function TopOptionButton({ dataSingle: { id, name }, idOpsi, onClickOptionButton }: PillProps) {
  const isChosen = sameId(id, idOpsi);
  return (
    <Touch
      aria-selected={isChosen}
      onPress={onClickOptionButton}
      style={[styles.pill, isChosen && { backgroundColor: BLUE_LIGHT }]}
    >
      <Text style={[TextStyles.semiBold, { color: isChosen ? PRIMARY_COLOR : BLACK }]}>{name}</Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  // The padding holds the pills' hit slop, which the scroll view would cut off.
  pills: { gap: SPACE.s, paddingVertical: 4, paddingHorizontal: SPACE.l },
  pill: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: WHITE1,
  },
});
