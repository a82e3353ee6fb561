import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { BLUE_LIGHT2, PRIMARY_COLOR, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { Icon } from '../media/Icon';
import type { ListOption } from './options';

type Props<Option> = { chosen: readonly Option[]; onRemove?: (option: Option) => void };

/** The selected options of a multi-select, as removable chips. */
export function Chips<Option extends ListOption>({ chosen, onRemove }: Props<Option>) {
  if (chosen.length === 0) return null;
  return (
    <View style={styles.chips}>
      {chosen.map((option, index) => (
        <View key={`${option.id} ${index}`} style={[styles.chip, onRemove && styles.removable]}>
          <Text numberOfLines={1} style={[TextStyles.smallSemiBoldBlue, styles.text]}>
            {option.value}
          </Text>
          {onRemove && (
            <Touch
              aria-label={`${language.delete} ${option.value}`}
              onPress={() => onRemove(option)}
              style={styles.remove}
            >
              <Icon name="x" size={14} color={PRIMARY_COLOR} container={styles.remove} />
            </Touch>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  chip: {
    maxWidth: '100%',
    minHeight: 32,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 16,
    backgroundColor: BLUE_LIGHT2,
  },
  removable: { paddingRight: 2, gap: 4 },
  text: { flexShrink: 1 },
  remove: { width: 28, height: 32, borderRadius: 14 },
});
