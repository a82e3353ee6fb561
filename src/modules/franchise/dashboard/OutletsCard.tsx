import { StyleSheet, Text, View } from 'react-native';
import type { OutletSales } from '@/actions/ServiceFacade';
import { FigureCard, ImageFallback } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = {
  title: string;
  icon: string;
  /** Of the amounts. */
  color: string;
  outlets?: OutletSales[];
  onPress: () => void;
};

/** The first few outlets of a ranking. */
export const OutletsCard = ({ title, icon, color, outlets = [], onPress }: Props) => (
  <FigureCard title={title} icon={{ name: icon }} onPress={onPress}>
    {outlets.length === 0 && (
      <Text style={[TextStyles.regularGreyDark, styles.none]}>{language.modFranchise.noOutletYet}</Text>
    )}
    {outlets.map(({ id, logo_xs, name, city_name, ftransaction_nominal }) => (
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
  </FigureCard>
);

const styles = StyleSheet.create({
  none: { textAlign: 'center', padding: SPACE.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  logo: { width: 40, height: 40, borderRadius: 8 },
  texts: { flex: 1 },
});
