import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GRAY3, SPACE, TextStyles } from '@/theme';
import { Shadowed } from './Shadowed';

type Props = {
  title: string;
  /** Beside the title, such as a pencil. */ action?: ReactNode;
  children: ReactNode;
};

/** A titled card that holds one part of a page. */
export function Section({ title, action, children }: Props) {
  return (
    <Shadowed style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={[TextStyles.bold1, styles.title]}>
          {title}
        </Text>
        <View style={styles.action}>{action}</View>
      </View>
      {children}
    </Shadowed>
  );
}

type FactProps = {
  label: string;
  /** Several texts stand below each other; empty ones are left out. */
  value?: string | null | (string | null | undefined)[];
  lines?: number;
};

/** A line that tells something: what it is on the left, the value on the right. */
export function Fact({ label, value, lines }: FactProps) {
  return (
    <View style={styles.fact}>
      <Text style={TextStyles.regular14GreyDark}>{label}</Text>
      <View style={styles.value}>
        {[value]
          .flat()
          .filter(Boolean)
          .map((text) => (
            <Text key={text} numberOfLines={lines} style={[TextStyles.semiBold, styles.text]}>
              {text}
            </Text>
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, paddingHorizontal: SPACE.l, paddingVertical: SPACE.s },
  head: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  action: { marginRight: -SPACE.s },
  fact: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.l,
    paddingVertical: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  value: { flex: 1, gap: SPACE.xs },
  text: { textAlign: 'right' },
});
