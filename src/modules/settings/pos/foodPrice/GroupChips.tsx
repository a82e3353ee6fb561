import { ScrollView, StyleSheet, Text } from 'react-native';
import { GET_GROUP_PRODUCTS_ACTION, type ProductGroupNode } from '@/actions/ServiceFacade';
import { Touch, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_LIGHT, GRAY_TEXT, PRIMARY_COLOR, SPACE, TextStyles, WHITE1 } from '@/theme';

/** In place of the id of a product group. */
export const ALL = 'all';
export const PACKETS = 'packets';

const readGroups = () => GET_GROUP_PRODUCTS_ACTION({ per_page: 1000, page: 1, search: '' });

type Props = { chosen: string; onChoose: (group: string) => void };

/** Narrows a list to packets, or to the products of a group. */
export function GroupChips({ chosen, onChoose }: Props) {
  const { data: groups = [] } = useRecord<ProductGroupNode[]>(readGroups);
  const chips = [
    { id: ALL, name: language.modGlobal.all },
    { id: PACKETS, name: language.packet },
    ...groups.flatMap((group) => [group, ...(group.children ?? [])]),
  ];
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {chips.map(({ id, name }) => {
        const isChosen = String(id) === chosen;
        return (
          <Touch
            key={id}
            aria-selected={isChosen}
            onPress={() => onChoose(String(id))}
            style={[styles.chip, isChosen && { backgroundColor: BLUE_LIGHT }]}
          >
            <Text style={[TextStyles.semiBold, { color: isChosen ? PRIMARY_COLOR : GRAY_TEXT }]}>{name}</Text>
          </Touch>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -SPACE.l },
  chips: { gap: SPACE.s, paddingHorizontal: SPACE.l },
  chip: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: WHITE1,
  },
});
