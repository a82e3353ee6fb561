import { ActivityIndicator, View } from 'react-native';
import { PRIMARY_COLOR } from '@/theme';

/** The turning sign of the app while it is busy. */
export function Loader({ size = 96 }: { size?: number }) {
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <ActivityIndicator size={size / 3} color={PRIMARY_COLOR} />
    </View>
  );
}
