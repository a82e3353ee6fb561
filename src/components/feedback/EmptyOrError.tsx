import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { icNoData, TextStyles, type Picture } from '@/theme';
import { SideButton } from '../buttons/Button';

type Props = {
  text: string;
  picture?: Picture;
  onRetry?: () => void;
  /** What else may help, such as a button. */
  children?: ReactNode;
};

/** An empty or error state: picture, text and an optional retry button. */
export function EmptyOrError({ text, picture = icNoData, onRetry, children }: Props) {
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
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 12 },
  picture: { width: 160, height: 120 },
  text: { textAlign: 'center', maxWidth: 360 },
});
