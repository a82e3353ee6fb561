import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ProductUnitRecord, ProductUnitGroup } from '@/actions/ServiceFacade';
import { Icon, ImageFallback, OpenableRow, Shadowed, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, SPACE, TextStyles } from '@/theme';

type Props = {
  list: ComponentProps<typeof OpenableRow>['list'];
  card: ProductUnitGroup;
  onPress: (unit: ProductUnitRecord) => void;
};

export const UnitCard = ({ list, card: { name, photo_xs, uoms = [] }, onPress }: Props) => (
  <Shadowed style={styles.card}>
    <View style={styles.head}>
      <ImageFallback uri={photo_xs} style={styles.photo} />
      <Text style={[TextStyles.semiBold1, styles.grows]}>{name}</Text>
    </View>
    {uoms.map((unit) => (
      <OpenableRow key={unit.id} list={list} row={unit}>
        <Touch pressedOpacity={0.7} onPress={() => onPress(unit)} style={styles.line}>
          <Text style={[TextStyles.regular, styles.grows]}>{unit.uom_name}</Text>
          <Text style={TextStyles.semiBold}>
            {unit.fconverter} {unit.uom_id}
          </Text>
          <Icon name="chevron-right" container={styles.arrow} />
        </Touch>
      </OpenableRow>
    ))}
    {uoms.length === 0 && (
      <Text style={[TextStyles.regular14GreyDark, styles.line]}>{language.unit_not_yet_variant}</Text>
    )}
  </Shadowed>
);

const styles = StyleSheet.create({
  card: { marginBottom: SPACE.m, paddingHorizontal: SPACE.l, borderRadius: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: SPACE.m },
  photo: { width: 40, height: 40, borderRadius: 8 },
  grows: { flex: 1 },
  line: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingVertical: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  arrow: { width: 20, height: 20 },
});
