import { Slider } from '@miblanchard/react-native-slider';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, Input, Modal, SheetForm, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, GRAY10, GREEN1, ORANGE, PRIMARY_COLOR, RED, SPACE, TextStyles, WHITE } from '@/theme';

const MIN_LIMIT = 1;
const MAX_LIMIT = 101;
const MARKS = Array.from({ length: 11 }, (_, tenth) => MIN_LIMIT + (tenth * (MAX_LIMIT - MIN_LIMIT)) / 10);

const looks = {
  loss: { title: 'loss', dialog: 'lossLimit', below: ['orange', ORANGE], above: ['red', RED] },
  profit: {
    title: 'profit',
    dialog: 'profitLimit',
    below: ['green', GREEN1],
    above: ['blue', PRIMARY_COLOR],
  },
} as const;

type Props = { type: keyof typeof looks; value: number; onChange: (value: number) => void };

/** A rating threshold in percent, set with the slider or typed. */
export function LimitField({ type, value, onChange }: Props) {
  const [typed, setTyped] = useState<number>();
  const { title, dialog, below, above } = looks[type];
  const close = () => setTyped(undefined);
  return (
    <View>
      <Text style={TextStyles.smallSemiBold}>
        {title === 'profit' ? language.modFranchise.profit : language.loss}
      </Text>
      <Slider
        value={value}
        minimumValue={MIN_LIMIT}
        maximumValue={MAX_LIMIT}
        step={1}
        trackMarks={MARKS}
        renderTrackMarkComponent={() => <View style={styles.mark} />}
        minimumTrackTintColor={below[1]}
        maximumTrackTintColor={GRAY1}
        thumbTintColor={PRIMARY_COLOR}
        onValueChange={([next]) => next !== undefined && next !== value && onChange(next)}
      />
      <View style={styles.row}>
        <Badge text={language[below[0]]} color={below[1]} />
        <Touch
          aria-label={`${language[dialog]} ${value}%`}
          onPress={() => setTyped(value)}
          style={styles.value}
        >
          <Text style={TextStyles.bold1}>{value}%</Text>
          <Icon name="edit-2" size={16} color={PRIMARY_COLOR} container={styles.icon} />
        </Touch>
        <Badge text={language[above[0]]} color={above[1]} />
      </View>
      <Modal isVisible={typed !== undefined} onClose={close} backdropOpacity={0.4}>
        <SheetForm
          title={language[dialog]}
          onClose={close}
          onSave={async () => {
            onChange(typed ?? value);
            return { status: true };
          }}
        >
          <Input
            decimal
            rightPlaceholder="%"
            title={language[dialog]}
            value={typed}
            onChangeText={setTyped}
          />
        </SheetForm>
      </Modal>
    </View>
  );
}

const Badge = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <Text style={TextStyles.smallSemiBoldWhite}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  mark: { width: 6, height: 6, borderRadius: 3, borderWidth: 1, borderColor: GRAY10, backgroundColor: WHITE },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  value: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  icon: { width: 24 },
  badge: {
    minWidth: 64,
    alignItems: 'center',
    paddingHorizontal: SPACE.s,
    paddingVertical: 2,
    borderRadius: 5,
  },
});
