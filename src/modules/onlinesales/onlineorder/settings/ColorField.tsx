/*
 * Shows the chosen colour set as a name with a row of round swatches, and lets a user who may edit
 * pick another one from a list. A pick is sent by its id alone through the save that colours share
 * with the cancelling of unpaid orders. The swatches below the field are drawn from the settings
 * passed in, so they follow the caller's settings and not the press itself.
 */
import { StyleSheet, View } from 'react-native';
import { GET_ONLINE_STORE_COLOR_ACTION, type OnlineColor } from '@/actions/ServiceFacade';
import { Fact, InputListItem, LookupField } from '@/components/SharedComponents';
import { language } from '@/languages';
import { changing } from '@/services/update';
import { GRAY1, SPACE } from '@/theme';
import { sameId } from '@/utils';
import { saveColorAndCancel, type PartProps } from './parts';

export function ColorField({ settings, isLocked }: PartProps) {
  const { ordering } = language;
  // Without an id the lookup gets no value at all, while an id without a name still counts as
  // chosen, with an empty text.
  const { online_color_id, online_color_name, online_color } = settings;
  return (
    <View style={styles.field}>
      {isLocked ? (
        <Fact label={ordering.colours} value={online_color_name || '-'} />
      ) : (
        <LookupField<OnlineColor>
          title={ordering.colours}
          value={online_color_id ? { id: online_color_id, value: online_color_name ?? '' } : undefined}
          read={() => GET_ONLINE_STORE_COLOR_ACTION({ per_page: 999, page: 1 })}
          textOf={({ name }) => name}
          renderItem={(color, index, pick) => (
            <InputListItem
              key={color.id}
              value={color.name}
              left={<Swatches colors={color.color} />}
              selected={sameId(color.id, online_color_id)}
              onPress={() => pick(index, color)}
            />
          )}
          onChange={({ id }) => void saveColorAndCancel(changing({ colour: id }))}
        />
      )}
      <Swatches colors={online_color} />
    </View>
  );
}

/**
 * Splits a comma-separated list, so "#fff, #000" gives two circles, the second one trimmed. Empty
 * pieces are dropped, and a null or missing list gives an empty row. The position is the key, so a
 * colour may appear twice.
 */
const Swatches = ({ colors }: { colors?: string | null }) => (
  <View style={styles.swatches}>
    {(colors ?? '')
      .split(',')
      .filter(Boolean)
      .map((color, index) => (
        <View key={index} style={[styles.swatch, { backgroundColor: color.trim() }]} />
      ))}
  </View>
);

const styles = StyleSheet.create({
  field: { gap: SPACE.s },
  swatches: { flexDirection: 'row', gap: SPACE.xs },
  swatch: { width: 24, height: 24, borderRadius: 12, borderWidth: 1, borderColor: GRAY1 },
});
