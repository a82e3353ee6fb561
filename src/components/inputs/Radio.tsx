import { View } from 'react-native';
import { GRAY1, PRIMARY_COLOR, TRANSPARENT } from '@/theme';

type Props = { active?: boolean; size?: number; outlineColor?: string; color?: string };

/** Only the radio indicator; the row around it handles the press. */
export function Radio({ active, size = 24, outlineColor = PRIMARY_COLOR, color = PRIMARY_COLOR }: Props) {
  const round = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });
  return (
    <View
      style={{
        ...round(size),
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: size * 0.065,
        borderColor: active ? outlineColor : GRAY1,
      }}
    >
      <View style={{ ...round(size * 0.6), backgroundColor: active ? color : TRANSPARENT }} />
    </View>
  );
}
