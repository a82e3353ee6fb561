import { ScrollView, StyleSheet, Text } from 'react-native';
import { GET_LOOKBOOK_GROUP_MOBILE_STORE_ACTION, type MobileLookbookGroup } from '@/actions/ServiceFacade';
import { Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { BLUE_LIGHT2, PRIMARY_COLOR, SPACE, TextStyles, WHITE1 } from '@/theme';
import { sameId } from '@/utils';
import { useKeptList } from '../kit/useKeptList';

type Props = { group?: Id; onChange: (group?: Id) => void };

/** Narrows the look books to those of a group. */
export function GroupChips({ group, onChange }: Props) {
  const { items } = useKeptList<MobileLookbookGroup>(
    'dataLookbookGroup',
    GET_LOOKBOOK_GROUP_MOBILE_STORE_ACTION,
  );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {[{ id: undefined, name: language.all }, ...items].map(({ id, name }) => {
        const isChosen = id === group || sameId(id, group);
        return (
          <Touch
            key={id ?? ''}
            aria-selected={isChosen}
            onPress={() => onChange(id)}
            style={[styles.chip, isChosen && { backgroundColor: BLUE_LIGHT2 }]}
          >
            <Text style={[TextStyles.semiBold, isChosen && { color: PRIMARY_COLOR }]}>{name}</Text>
          </Touch>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: SPACE.s, paddingBottom: SPACE.m },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: SPACE.l,
    borderRadius: 18,
    backgroundColor: WHITE1,
  },
});
