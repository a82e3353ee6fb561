import { StyleSheet, Text, View } from 'react-native';
import { SPACE, TextStyles } from '@/theme';
import { Icon } from '../views/Icon';
import { Shadowed } from '../views/Shadowed';
import { statusAppearance } from './status';

type Props = {
  number?: string | null;
  /** The letter of a status, or "OUTSTANDING" or "POSTED" for a transfer to receive. */
  status?: string | null;
  statusName?: string | null;
  withDownload?: boolean;
  downloadAction?: () => void;
};

/** Which stock document a page is about, and where it stands. */
export function BoxNumberInventory({ number, status, statusName, withDownload, downloadAction }: Props) {
  const { color, ground, icon } = statusAppearance(status);
  return (
    <Shadowed style={styles.card}>
      <Icon name={icon} size={22} color={color} container={[styles.tile, { backgroundColor: ground }]} />
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold1}>{number}</Text>
        <Text style={[TextStyles.smallSemiBold, { color }]}>{statusName?.toUpperCase()}</Text>
      </View>
      {withDownload && <Icon name="download" size={22} label="download" onPress={downloadAction} />}
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.m,
    borderRadius: 10,
  },
  tile: { width: 48, height: 48, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
