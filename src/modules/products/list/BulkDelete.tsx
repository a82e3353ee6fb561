import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { DELETE_BULK_PRODUCT_ACTION } from '@/actions/ServiceFacade';
import { Button, ModalConfirmDelete } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { RED, SPACE, TextStyles, WHITE } from '@/theme';

/** Deletes the selected products at once, after a question. */
export function BulkDelete({ ids, onDeleted }: { ids: Id[]; onDeleted: () => void }) {
  const [isAsking, setAsking] = useState(false);

  async function remove() {
    const { status } = await DELETE_BULK_PRODUCT_ACTION({ product_id: ids.join(',') });
    if (status) onDeleted();
  }

  return (
    <>
      {ids.length > 0 && (
        <Animated.View entering={FadeIn.duration(450)}>
          <Button
            title={`${language.delete} (${ids.length})`}
            iconBefore={{ name: 'trash-2', color: WHITE }}
            onPress={() => setAsking(true)}
            style={styles.button}
            textStyle={TextStyles.bold1White}
          />
        </Animated.View>
      )}
      <ModalConfirmDelete
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={remove}
        text={language.confirm_delete_selected_product}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: SPACE.l, borderRadius: 20, backgroundColor: RED },
});
