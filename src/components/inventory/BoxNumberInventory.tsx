import { StyleSheet, Text, View } from 'react-native';
import { SPACE, TextStyles } from '@/theme';
import { Icon } from '../media/Icon';
import { Shadowed } from '../layout/Shadowed';
import { statusAppearance } from './status';

type Props = {
  number?: string | null;
  /** A status code, or "OUTSTANDING" or "POSTED" for an incoming transfer. */
  status?: string | null;
  statusName?: string | null;
  withDownload?: boolean;
  downloadAction?: () => void;
};

/** The header card of a stock document: its number and status. */
export function BoxNumberInventory({ number, status, statusName, withDownload, downloadAction }: Props) {
  const { color, backgroundColor, icon } = statusAppearance(status);
  return (
    <Shadowed style={styles.card}>
      <Icon name={icon} size={22} color={color} container={[styles.tile, { backgroundColor }]} />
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
