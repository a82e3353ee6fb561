import { StyleSheet, Text } from 'react-native';
import { BOLD, GRAY_DARK, PRIMARY_COLOR, TextStyles, WHITE1 } from '@/theme';

export const TAB_TINT = '#0078CE1F';

type Props = {
  title: string;
  isFocused: boolean;
  isRound?: boolean;
  onWidth?: (title: string, width: number) => void;
};

export const TabLabel = ({ title, isFocused, isRound, onWidth }: Props) => (
  <Text
    numberOfLines={isRound ? 1 : undefined}
    onLayout={onWidth && (({ nativeEvent }) => onWidth(title, Math.round(nativeEvent.layout.width)))}
    style={
      isRound
        ? [styles.round, TextStyles.semiBold, isFocused && styles.focused]
        : [styles.plain, isFocused && styles.active]
    }
  >
    {title}
  </Text>
);

const styles = StyleSheet.create({
  plain: { marginVertical: 4, fontFamily: BOLD, fontSize: 14, textAlign: 'center', color: GRAY_DARK },
  active: { color: PRIMARY_COLOR },
  round: {
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: WHITE1,
  },
  focused: { color: PRIMARY_COLOR, backgroundColor: TAB_TINT },
});
