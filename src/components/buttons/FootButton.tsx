import { StyleSheet } from 'react-native';
import { MainButton, SideButton, type ButtonProps } from './Button';

type Props = Omit<ButtonProps, 'containerStyle'>;

/** A primary button that shares the width of a `Foot`, or of a dialog's buttons, equally with its siblings. */
export const FootButton = ({ color, ...button }: Omit<Props, 'style'> & { color?: string }) => (
  <MainButton
    {...button}
    containerStyle={styles.share}
    style={color ? { backgroundColor: color } : undefined}
  />
);

export const FootSideButton = (props: Props) => <SideButton {...props} containerStyle={styles.share} />;

const styles = StyleSheet.create({ share: { flex: 1, height: 44 } });
