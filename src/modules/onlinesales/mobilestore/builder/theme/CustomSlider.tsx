import { Slider } from '@miblanchard/react-native-slider';
import { StyleSheet, Text, View } from 'react-native';
import { GRAY1, PRIMARY_COLOR, SHADOW, TextStyles, WHITE } from '@/theme';
import { radiusConditionResult, STOPS } from './radius';

type Props = {
  /** The slider stop, starting at 1. */
  value: number;
  setValue: (stop: number) => void;
};

const stops = Array.from({ length: STOPS }, (_, index) => index + 1);

export const CustomSlider = ({ value, setValue }: Props) => (
  <View>
    <Slider
      value={value}
      minimumValue={1}
      maximumValue={STOPS}
      step={1}
      onValueChange={([stop]) => stop !== undefined && stop !== value && setValue(stop)}
      minimumTrackTintColor={PRIMARY_COLOR}
      maximumTrackTintColor={GRAY1}
      thumbStyle={styles.thumb}
      thumbTouchSize={{ width: 44, height: 44 }}
    />
    <View style={styles.marks}>
      {stops.map((stop) => (
        <View key={stop} style={styles.stop}>
          <View style={styles.mark} />
          {stop === value && (
            <View style={styles.badge}>
              <Text numberOfLines={1} style={TextStyles.smallSemiBoldWhite}>
                {radiusConditionResult(stop)} px
              </Text>
            </View>
          )}
        </View>
      ))}
    </View>
  </View>
);

const THUMB = 24;

const styles = StyleSheet.create({
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 4,
    borderColor: WHITE,
    backgroundColor: PRIMARY_COLOR,
    ...SHADOW.card,
  },
  marks: {
    height: 36,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: THUMB / 2,
  },
  stop: { width: 0, alignItems: 'center', gap: 4 },
  mark: { width: 1, height: 6, backgroundColor: GRAY1 },
  badge: {
    width: 48,
    alignItems: 'center',
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: PRIMARY_COLOR,
  },
});
