import { StyleSheet, Text, View } from 'react-native';
import { POST_GRAB_FOOD_CATEGORIES_SORT_ACTION, type GrabFoodCategoryRecord } from '@/actions/ServiceFacade';
import {
  DragHandle,
  Foot,
  FormButtons,
  Row,
  SortableList,
  useSingleFlight,
  useScreen,
  useSorting,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { SPACE, TextStyles, WHITE } from '@/theme';

type Props = { categories: GrabFoodCategoryRecord[]; onClose: () => void; reload: () => Promise<void> };

export function CategoryOrder({ categories, onClose, reload }: Props) {
  const { sideMargin } = useScreen();
  const sorting = useSorting(categories);
  const [save, isSaving] = useSingleFlight(async () => {
    const sorted_ids = sorting.sortedIds().map(({ id }) => id as Id);
    const { status } = await POST_GRAB_FOOD_CATEGORIES_SORT_ACTION({ sorted_ids });
    if (!status) return;
    await reload();
    onClose();
  });
  return (
    <View style={styles.page}>
      <Text style={[TextStyles.regularSmallGreyDark, styles.hint, { marginHorizontal: sideMargin }]}>
        {language.partnerMenu.moveCategoriesDesc}
      </Text>
      <SortableList
        {...sorting.list}
        contentContainerStyle={{ padding: SPACE.l, marginHorizontal: sideMargin }}
        renderItem={({ item }) => (
          <Row isSortable title={`${item.name} (${item.menus.length})`} left={<DragHandle />} />
        )}
      />
      <Foot>
        <FormButtons onCancel={onClose} canSave={sorting.hasChanged && !isSaving} onSave={save} />
      </Foot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  hint: { paddingTop: SPACE.m, paddingHorizontal: SPACE.l },
});
