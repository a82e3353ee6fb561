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
  /** Whether the return can still be changed; the card of a closed one can be folded. */
  isOpen: boolean;
  /** What adds a line while that is so. */
  adding: ReactNode;
  /** The lines and their sums. */
  children: ReactNode;
};

/** The goods of a return, to or from the store. */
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
