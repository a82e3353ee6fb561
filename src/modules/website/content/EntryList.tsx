import { StyleSheet, Text, View } from 'react-native';
import { Icon, Row, SortScreen, useRecord } from '@/components/SharedComponents';
import { language, type TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { Id } from '@/state/records';
import { GRAY5, IMG_NO_PRODUCT, SPACE, TextStyles } from '@/theme';

const ALL = { per_page: 1000 };

type Props<Entry> = {
  read: (query: ListQuery) => Promise<{ status: boolean; data: Entry[] }>;
  sort: (body: { sorted_ids: { id?: Id }[] }, query: ListQuery) => Promise<{ status: boolean }>;
  /** What a row says: its title, and the text below. */
  textsOf: (entry: Entry) => [title: string, text: string];
  icon: string;
  onOpen: (entry: Entry, reload: () => void) => void;
  onAdd: (reload: () => void) => void;
  addLabel: TextKey;
};

/** Short texts of the web shop, in the order in which visitors read them. */
export function EntryList<Entry extends { id: Id }>({ read, sort, textsOf, icon, ...on }: Props<Entry>) {
  const record = useRecord<Entry[]>(() => read({ ...ALL, page: 1 }));
  const reload = () => void record.reload();
  return (
    <SortScreen
      record={record}
      rows={record.data ?? NONE}
      empty={language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={() => on.onAdd(reload)}
      addLabel={on.addLabel}
      onSave={async (sorted_ids) => {
        const { status } = await sort({ sorted_ids }, ALL);
        if (status) await record.reload();
      }}
    >
      {(entry, handle) => {
        const [title, text] = textsOf(entry);
        return (
          <Row title={title} left={handle} onPress={() => on.onOpen(entry, reload)} isSortable>
            <View style={styles.text}>
              <Icon name={icon} source="ii" size={15} color={GRAY5} container={styles.icon} />
              <Text numberOfLines={2} style={[TextStyles.regularSmallGreyDark, styles.words]}>
                {text || '-'}
              </Text>
            </View>
          </Row>
        );
      }}
    </SortScreen>
  );
}

const NONE: never[] = [];

const styles = StyleSheet.create({
  text: { flexDirection: 'row', gap: SPACE.xs },
  icon: { width: 18, height: 18 },
  words: { flex: 1 },
});
