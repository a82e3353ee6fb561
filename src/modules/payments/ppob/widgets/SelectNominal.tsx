import { StyleSheet, Text, View } from 'react-native';
import { Touch } from '@/components/SharedComponents';
import { BLUE_LIGHT, GRAY10, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { toMoney } from '@/utils';

type Props = {
  data: readonly number[];
  /** The number of columns. */
  col?: number;
  valueChange: number;
  onSelected: (amount: number) => void;
};

export const SelectNominal = ({ data, col = 2, valueChange, onSelected }: Props) => (
  <View style={styles.tiles}>
    {data.map((amount) => {
      const isChosen = amount === valueChange;
      return (
        <Touch
          key={amount}
          aria-selected={isChosen}
          onPress={() => onSelected(amount)}
          style={[styles.tile, { flexBasis: `${95 / col}%` }, isChosen && styles.chosen]}
        >
          <Text style={[TextStyles.semiBold, isChosen && { color: PRIMARY_COLOR }]}>
            {toMoney(amount, 0)} pts
          </Text>
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  tile: {
    flexGrow: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: GRAY10,
    backgroundColor: WHITE,
  },
  chosen: { borderColor: PRIMARY_COLOR, backgroundColor: BLUE_LIGHT },
});
