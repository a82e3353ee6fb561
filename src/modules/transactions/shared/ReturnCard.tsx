import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, NoLines, Shadowed, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

type Props = {
  /** The number of line items. */
  count: number;
  /** The return is still editable. Only a closed one can be collapsed. */
  isOpen: boolean;
  /** The control that adds a line; shown while `isOpen`. */
  adding: ReactNode;
  children: ReactNode;
};

/** The card with the line items of a sales or purchase return. */
export function ReturnCard({ count, isOpen, adding, children }: Props) {
  const [isFolded, setFolded] = useState(false);
  const title = `${language.returProduct}${count ? ` (${count})` : ''}`;
  return (
    <Shadowed style={styles.card}>
      {isOpen ? (
        <View style={[styles.head, styles.coloured]}>
          <Text role="heading" style={TextStyles.bold1White}>
            {title}
          </Text>
          {adding}
        </View>
      ) : (
        <Touch
          aria-expanded={!isFolded}
          onPress={() => setFolded(!isFolded)}
          style={[styles.head, styles.fold]}
        >
          <Text role="heading" style={TextStyles.bold1}>
            {title}
          </Text>
          <Icon name={isFolded ? 'chevron-down' : 'chevron-up'} container={styles.caret} />
        </Touch>
      )}
      {(isOpen || !isFolded) && <View style={styles.body}>{count > 0 ? children : <NoLines />}</View>}
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden' },
  head: { minHeight: 48, paddingHorizontal: SPACE.l, paddingVertical: SPACE.m, gap: SPACE.m },
  coloured: { backgroundColor: PRIMARY_COLOR },
  fold: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  caret: { width: 24, height: 24 },
  body: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.s },
});
