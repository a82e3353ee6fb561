import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TextKey } from '@/languages';
import { GREEN1, SHADOW, SPACE, WHITE } from '@/theme';
import { AnimateIn } from '../layout/AnimateIn';
import { Icon } from '../media/Icon';

type Props = {
  onPress: () => void;
  label?: TextKey;
  /** Renders inline instead of floating over the list. */
  isInBar?: boolean;
};

/** The round button that adds a record to a list. */
export function AddButton({ onPress, label = 'add', isInBar }: Props) {
  const { bottom } = useSafeAreaInsets();
  const size = isInBar ? 44 : 56;
  const button = (
    <Icon
      name="plus"
      size={24}
      color={WHITE}
      label={label}
      onPress={onPress}
      container={{ width: size, height: size, borderRadius: size / 2, backgroundColor: GREEN1 }}
    />
  );
  if (isInBar) return button;
  return (
    <AnimateIn duration={450} style={[styles.floating, { bottom: SPACE.l + bottom }]}>
      {button}
    </AnimateIn>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', right: SPACE.l, borderRadius: 28, ...SHADOW.raised },
});
