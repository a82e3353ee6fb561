import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Icon, Row } from '@/components/SharedComponents';
import { GRAY5, PRIMARY_COLOR, type Picture } from '@/theme';

type Props = {
  title: string;
  subtitle?: string | null;
  picture?: Picture;
  /** Shows a pencil instead of a chevron. */
  isEdit?: boolean;
  onPress?: () => void;
};

export const LinkRow = ({ picture, isEdit, ...row }: Props) => (
  <Row
    {...row}
    left={picture && <Image source={picture} contentFit="contain" style={styles.picture} />}
    right={
      row.onPress && (
        <Icon name={isEdit ? 'edit-2' : 'chevron-right'} color={isEdit ? PRIMARY_COLOR : GRAY5} />
      )
    }
    style={styles.row}
  />
);

const styles = StyleSheet.create({ picture: { width: 40, height: 40 }, row: { marginBottom: 0 } });
