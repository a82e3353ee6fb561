import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GRAY3, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { Icon, type IconProps } from '../media/Icon';
import { Shadowed } from './Shadowed';

type Props = {
  title: string;
  icon?: IconProps;
  /** Rendered beside the title, such as an edit button. */ action?: ReactNode;
  children: ReactNode;
};

/** A card with a title, for one section of a screen. */
export function Section({ title, icon, action, children }: Props) {
  return (
    <Shadowed style={styles.card}>
      <View style={styles.head}>
        {icon && <Icon size={18} color={PRIMARY_COLOR} {...icon} container={styles.icon} />}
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
  /** An array is shown one entry per line, skipping empty ones. */
  value?: string | null | (string | null | undefined)[];
  lines?: number;
  color?: string;
};

/** A read-only row: label on the left, value on the right. */
export function Fact({ label, value, lines, color }: FactProps) {
  return (
    <View style={styles.fact}>
      <Text style={TextStyles.regular14GreyDark}>{label}</Text>
      <View style={styles.value}>
        {[value]
          .flat()
          .filter(Boolean)
          .map((text) => (
            <Text
              key={text}
              numberOfLines={lines}
              style={[TextStyles.semiBold, styles.text, color ? { color } : null]}
            >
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
  icon: { width: 28, marginLeft: -SPACE.xs },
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
