import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { Icon } from '../views/Icon';
import { Shadowed } from '../views/Shadowed';
import { NoLines } from './NoLines';

type Props = {
  /** How many lines there are. */
  count: number;
  /** What adds a line; a return that is closed has none, and its card can be folded. */
  adding?: ReactNode;
  /** The lines and their sums. */
  children: ReactNode;
};

/** The goods of a return, to or from the store. */
export function ReturnCard({ count, adding, children }: Props) {
  const [isOpen, setOpen] = useState(true);
  const title = `${language.returProduct}${count ? ` (${count})` : ''}`;
  return (
    <Shadowed style={styles.card}>
      {adding ? (
        <View style={[styles.head, styles.coloured]}>
          <Text role="heading" style={TextStyles.bold1White}>
            {title}
          </Text>
          {adding}
        </View>
      ) : (
        <Touch aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={[styles.head, styles.fold]}>
          <Text role="heading" style={TextStyles.bold1}>
            {title}
          </Text>
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} container={styles.caret} />
        </Touch>
      )}
      {(adding || isOpen) && <View style={styles.body}>{count > 0 ? children : <NoLines />}</View>}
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
