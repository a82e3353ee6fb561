import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  BLUE_LIGHT2,
  ORANGE,
  ORANGE_LIGHT,
  PRIMARY_COLOR,
  RED,
  RED_LIGHT,
  TextStyles,
  type Picture,
} from '@/theme';
import { Icon } from '../media/Icon';
import { shieldMoved } from '../overlays/TapShield';

const looks = {
  info: { backgroundColor: BLUE_LIGHT2, color: PRIMARY_COLOR, icon: 'info' },
  warning: { backgroundColor: ORANGE_LIGHT, color: ORANGE, icon: 'alert-triangle' },
  error: { backgroundColor: RED_LIGHT, color: RED, icon: 'alert-circle' },
};

type Props = {
  text: ReactNode;
  kind?: keyof typeof looks;
  /** Replaces the icon. */
  picture?: Picture;
  /** Rendered below the text, such as a button. */
  children?: ReactNode;
  /** Adds a close button. */
  onClose?: () => void;
};

/** An inline info, warning or error banner. */
export function Notice({ text, kind = 'info', picture, children, onClose }: Props) {
  const { backgroundColor, color, icon } = looks[kind];
  return (
    <View style={[styles.box, { backgroundColor }]}>
      {picture ? (
        <Image source={picture} contentFit="contain" style={styles.picture} />
      ) : (
        <Icon name={icon} color={color} container={styles.icon} />
      )}
      <View style={styles.content}>
        <Text style={TextStyles.regular}>{text}</Text>
        {children}
      </View>
      {onClose && (
        <Icon
          name="x"
          label="done"
          onPress={() => {
            // What is below it moves up, and a second tap would press that.
            shieldMoved();
            onClose();
          }}
          container={styles.icon}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 10 },
  icon: { width: 22, height: 22 },
  picture: { width: 96, height: 72 },
  content: { flex: 1, alignSelf: 'center', gap: 8 },
});
