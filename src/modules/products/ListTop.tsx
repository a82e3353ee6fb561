import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';
import { Touch } from '@/components/SharedComponents';
import { counted, language, type CountKey } from '@/languages';
import type { PagingMeta } from '@/services/factories';
import { GREEN1, IcImportWhite, SPACE, TextStyles } from '@/theme';

type Props = {
  copyText: string;
  onCopy: () => void;
  list: { items: unknown[]; meta: PagingMeta; total: number };
  count: CountKey;
};

/** List header: a button that copies records from another store, and how many rows are loaded. */
export const ListTop = ({ copyText, onCopy, list, count }: Props) => (
  <>
    <Touch onPress={onCopy} style={styles.banner}>
      <Text style={TextStyles.semiBoldWhite}>{copyText}</Text>
      <Image source={IcImportWhite} style={styles.icon} />
    </Touch>
    {list.items.length > 0 && (
      <Text style={[TextStyles.regularSmallGreyDark, styles.count]}>
        {list.items.length} {language.countOf} {counted(list.meta.ftotal ?? list.total, count)}
      </Text>
    )}
  </>
);

const styles = StyleSheet.create({
  banner: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: SPACE.m,
    paddingHorizontal: SPACE.l,
    borderRadius: 10,
    backgroundColor: GREEN1,
  },
  icon: { width: 24, height: 24 },
  count: { marginBottom: SPACE.s },
});
