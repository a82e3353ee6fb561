import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { GRAY3, GRAY_DARK, SPACE, TextStyles, WHITE } from '@/theme';

type Props = {
  left?: ReactNode;
  title: string;
  subtitle?: string | null;
  /** What it leads to, in the words of the service. */
  link?: string | null;
  /** At the end: a button, or what a press on the whole line does. */
  right?: ReactNode;
};

/** A record in a card that lists several. */
export const Line = ({ left, title, subtitle, link, right }: Props) => (
  <View style={styles.line}>
    {left}
    <View style={styles.texts}>
      <Text numberOfLines={2} style={TextStyles.semiBold}>
        {title}
      </Text>
      {subtitle ? (
        <Text numberOfLines={1} style={TextStyles.regularSmallGreyDark}>
          {subtitle}
        </Text>
      ) : null}
      {link ? (
        <View style={styles.link}>
          <Icon name="link" size={12} color={GRAY_DARK} container={styles.icon} />
          <Text numberOfLines={1} style={[TextStyles.regularSmallGreyDark, styles.name]}>
            {link}
          </Text>
        </View>
      ) : null}
    </View>
    {right}
  </View>
);

const styles = StyleSheet.create({
  line: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingVertical: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
    backgroundColor: WHITE,
  },
  texts: { flex: 1, gap: 2 },
  link: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  icon: { width: 14, height: 16 },
  name: { flexShrink: 1 },
});
