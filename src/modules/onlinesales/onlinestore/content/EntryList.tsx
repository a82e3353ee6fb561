import { StyleSheet, Text, View } from 'react-native';
import { Icon, OrderedList, Row, type OrderedListProps } from '@/components/SharedComponents';
import type { Id } from '@/state/records';
import { GRAY5, SPACE, TextStyles } from '@/theme';

type Props<Entry> = Omit<OrderedListProps<Entry>, 'children'> & {
  /** A row's title and subtitle. */
  textsOf: (entry: Entry) => [title: string, text: string];
  icon: string;
  onOpen: (entry: Entry) => void;
};

export function EntryList<Entry extends { id: Id }>({ textsOf, icon, onOpen, ...list }: Props<Entry>) {
  return (
    <OrderedList<Entry> {...list}>
      {(entry, handle) => {
        const [title, text] = textsOf(entry);
        return (
          <Row title={title} left={handle} onPress={() => onOpen(entry)} isSortable>
            <View style={styles.text}>
              <Icon name={icon} source="ii" size={15} color={GRAY5} container={styles.icon} />
              <Text numberOfLines={2} style={[TextStyles.regularSmallGreyDark, styles.words]}>
                {text || '-'}
              </Text>
            </View>
          </Row>
        );
      }}
    </OrderedList>
  );
}

const styles = StyleSheet.create({
  text: { flexDirection: 'row', gap: SPACE.xs },
  icon: { width: 18, height: 18 },
  words: { flex: 1 },
});
