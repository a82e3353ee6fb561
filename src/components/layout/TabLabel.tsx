import { StyleSheet, Text } from 'react-native';
import { BOLD, PRIMARY_COLOR, TextStyles, WHITE1 } from '@/theme';

export const TAB_TINT = '#0078CE1F';

type Props = {
  focused: boolean;
  color: string;
  children: string;
  isRound?: boolean;
  onWidth?: (title: string, width: number) => void;
};

export const TabLabel = ({ focused, color, children, isRound, onWidth }: Props) => (
  <Text
    numberOfLines={isRound ? 1 : undefined}
    onLayout={onWidth && (({ nativeEvent }) => onWidth(children, Math.round(nativeEvent.layout.width)))}
    style={
      isRound ? [styles.round, TextStyles.semiBold, focused && styles.focused] : [styles.plain, { color }]
    }
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({
  plain: { marginVertical: 4, fontFamily: BOLD, fontSize: 14, textAlign: 'center' },
  round: {
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: WHITE1,
  },
  focused: { color: PRIMARY_COLOR, backgroundColor: TAB_TINT },
});
