import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SHADOW, TextStyles, WHITE } from '@/theme';
import { useScreen } from '../hooks/useScreen';
import { Icon } from '../media/Icon';
import { Button, type ButtonProps } from './Button';

type Props = Omit<ButtonProps, 'onLongPress' | 'isShadow'>;

/** The action button pinned to the bottom of a form or sheet. */
export function ButtonSheet({ containerStyle, style, textStyle, iconBefore, iconAfter, ...button }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { sideMargin } = useScreen();
  return (
    <View style={[styles.bar, { paddingBottom: bottom, paddingHorizontal: sideMargin / 2 }, containerStyle]}>
      <Button
        {...button}
        imageBefore={iconBefore && <Icon {...iconBefore} />}
        imageAfter={iconAfter && <Icon {...iconAfter} />}
        containerStyle={styles.button}
        style={style}
        textStyle={[TextStyles.bold1White, textStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: WHITE, borderTopLeftRadius: 10, borderTopRightRadius: 10, ...SHADOW.upward },
  button: { height: 44, margin: 12 },
});
