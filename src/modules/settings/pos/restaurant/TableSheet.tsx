import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { RestoTable } from '@/actions/ServiceFacade';
import { DeleteButton, Modal, Touch, useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_LIGHT2, SPACE, TextStyles } from '@/theme';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  tables: readonly RestoTable[];
  onChoose: (table: RestoTable) => void;
  /** Undefined for an empty cell. */
  onClear?: () => void;
};

export function TableSheet({ isVisible, onClose, tables, onChoose, onClear }: Props) {
  const { height } = useScreen();
  return (
    <Modal place="bottom" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
      <ScrollView
        style={{ minHeight: height / 2, maxHeight: height * 0.8 }}
        contentContainerStyle={styles.sheet}
      >
        <Text role="heading" style={TextStyles.bold2}>
          {language.tableNumber}
        </Text>
        {onClear && <DeleteButton title={language.clearTable} onPress={onClear} />}
        <View style={styles.tables}>
          {tables.map((table) => (
            <Touch key={table.id} role="button" onPress={() => onChoose(table)} style={styles.table}>
              <Text numberOfLines={1} style={TextStyles.smallSemiBoldBlue}>
                {table.name}
              </Text>
            </Touch>
          ))}
        </View>
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: SPACE.l, gap: SPACE.m },
  tables: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  table: {
    minWidth: 72,
    maxWidth: '100%',
    height: 48,
    paddingHorizontal: SPACE.m,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: BLUE_LIGHT2,
  },
});
