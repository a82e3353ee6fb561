import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnimateIn, Button, ModalConfirmDelete } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { RED, SPACE, TextStyles, WHITE } from '@/theme';

type Props = {
  ids: Id[];
  question: string;
  onDelete: (ids: Id[]) => Promise<unknown>;
};

export function BulkDelete({ ids, question, onDelete }: Props) {
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      {ids.length > 0 && (
        <AnimateIn duration={450}>
          <Button
            title={`${language.delete} (${ids.length})`}
            iconBefore={{ name: 'trash-2', color: WHITE }}
            onPress={() => setAsking(true)}
            style={styles.button}
            textStyle={TextStyles.bold1White}
          />
        </AnimateIn>
      )}
      <ModalConfirmDelete
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={() => void onDelete(ids)}
        text={question}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: SPACE.l, borderRadius: 20, backgroundColor: RED },
});
