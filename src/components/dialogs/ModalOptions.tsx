import {
  ScrollView,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { useScreen } from '../hooks/useScreen';
import { Modal } from '../overlays/Modal';
import { Icon, type IconProps } from '../media/Icon';
import { Vignate } from '../media/Vignate';

export type SheetOption = {
  option?: string;
  icon?: IconProps;
  /** Must also close the sheet. */
  handler?: () => void;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

type Props = {
  isVisible?: boolean;
  onClose?: () => void;
  options?: SheetOption[];
  title?: string;
  /** Fits the sheet to its options instead of at least half the screen. */
  fitsContent?: boolean;
};

/** An action sheet. */
export function ModalOptions({ isVisible = false, onClose, options = [], title = '', fitsContent }: Props) {
  const { height } = useScreen();
  return (
    <Modal
      place="bottom"
      isVisible={isVisible}
      onClose={onClose}
      backdropOpacity={0.4}
      style={!fitsContent && { minHeight: height / 2 }}
    >
      {title.length > 1 && (
        <Text role="heading" style={[TextStyles.semiBold1, styles.title]}>
          {title}
        </Text>
      )}
      <View style={styles.room}>
        <Vignate position="top" />
        <ScrollView contentContainerStyle={styles.options}>
          {options.map(({ option, icon, handler, textStyle, style }, index) => (
            <Touch key={`${option}-${index}`} onPress={handler} style={[styles.option, style]}>
              {icon && <Icon {...icon} container={[styles.icon, icon.container]} />}
              <Text style={[TextStyles.semiBold1, styles.label, textStyle]}>{option || '-'}</Text>
            </Touch>
          ))}
        </ScrollView>
        <Vignate />
      </View>
    </Modal>
  );
}

const RANGE = 5000;
const ranges = Array.from({ length: 10 }, (_, index) => ({
  from: index * RANGE + 1,
  to: (index + 1) * RANGE,
}));

type RowRange = (typeof ranges)[number];

type RangesProps = {
  isVisible?: boolean;
  onClose?: () => void;
  onSelect?: (range: RowRange, index: number) => void;
};

/** Picks the range of rows to export, since the service limits an export's size. */
export function ModalRanges({ isVisible, onClose, onSelect }: RangesProps) {
  const options = ranges.map((range, index) => ({
    option: `${language.row} ${range.from} - ${range.to}`,
    icon: { name: 'download' },
    style: styles.spread,
    handler: () => {
      onClose?.();
      onSelect?.(range, index);
    },
  }));
  return <ModalOptions isVisible={isVisible} onClose={onClose} options={options} />;
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: SPACE.l, paddingVertical: SPACE.s },
  room: { flexShrink: 1 },
  options: { paddingHorizontal: SPACE.m, paddingVertical: SPACE.m },
  option: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: SPACE.s, paddingVertical: 9 },
  icon: { width: 32, height: 24 },
  label: { flex: 1 },
  spread: { flexDirection: 'row-reverse', paddingLeft: SPACE.xs },
});
