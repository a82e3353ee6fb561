/*
 * Shows a dashboard card with a list of outlets and their sales amounts, taken from a loaded
 * record. The record goes to `LoadedFigures`, while the rows and the empty state are built here
 * from its `data`. The rows have no press handler of their own; `onPress` is given to the card as
 * a whole.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { OutletSales } from '@/actions/ServiceFacade';
import { IcNoStore } from '@/assets/icons';
import { FigureCard, ImageFallback, LoadedFigures, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles, type Picture } from '@/theme';

type Props = {
  title: string;
  picture: Picture;
  /** Text colour of the amounts. */
  color: string;
  /**
   * The order of the array is kept, so any ranking must be done before it gets here.
   */
  outlets: LoadedRecord<OutletSales[]>;
  onPress: () => void;
};

/**
 * Data that isn't there yet renders neither rows nor the empty picture; only a loaded list of
 * length 0 shows the "no outlet" message. `hasNone` is false because that case is drawn here. An
 * empty name, city or amount becomes a dash, and otherwise the amount is printed exactly as
 * received, without formatting. Rows are keyed by outlet `id`, which must be unique in the list.
 */
export const OutletsCard = ({ title, picture, color, outlets, onPress }: Props) => (
  <FigureCard title={title} picture={picture} onPress={onPress}>
    <LoadedFigures from={outlets} hasNone={false}>
      {outlets.data?.length === 0 && (
        <View style={styles.none}>
          <Image source={IcNoStore} style={styles.store} />
          <Text style={TextStyles.bold}>{language.modFranchise.noOutletYet}</Text>
        </View>
      )}
      {outlets.data?.map(({ id, logo_xs, name, city_name, ftransaction_nominal }) => (
        <View key={id} style={styles.row}>
          <ImageFallback uri={logo_xs} disabled style={styles.logo} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={TextStyles.semiBold}>
              {name || '-'}
            </Text>
            <Text numberOfLines={1} style={TextStyles.regularSmallGreyDark}>
              {city_name || '-'}
            </Text>
          </View>
          <Text style={[TextStyles.semiBold, { color }]}>{ftransaction_nominal || '-'}</Text>
        </View>
      ))}
    </LoadedFigures>
  </FigureCard>
);

const styles = StyleSheet.create({
  none: { alignItems: 'center', gap: SPACE.s, padding: SPACE.m },
  store: { width: 50, height: 50 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  logo: { width: 40, height: 40, borderRadius: 8 },
  texts: { flex: 1 },
});
