import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { icNoData, TextStyles, type Picture } from '@/theme';
import { SideButton } from '../buttons/Button';

type Props = {
  text: string;
  picture?: Picture;
  onRetry?: () => void;
};

/** An empty or error state: picture, text and an optional retry button. */
export function EmptyOrError({ text, picture = icNoData, onRetry }: Props) {
  return (
    <View style={styles.room}>
      <Image source={picture} contentFit="contain" style={styles.picture} />
      <Text style={[TextStyles.regularGreyDark, styles.text]}>{text}</Text>
      {onRetry && (
        <SideButton
          title={language.tryAgain}
          iconBefore={{ name: 'refresh-cw', size: 16 }}
          onPress={onRetry}
          textStyle={TextStyles.semiBold}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 12 },
  picture: { width: 160, height: 120 },
  text: { textAlign: 'center', maxWidth: 360 },
});
