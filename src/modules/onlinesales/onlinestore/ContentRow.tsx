import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LinkName } from '@/components/SharedComponents';
import { GRAY3, SPACE, TextStyles, WHITE } from '@/theme';

type Props = {
  left?: ReactNode;
  title: string;
  subtitle?: string | null;
  /** The link target's display text from the response. */
  link?: string | null;
  /** Trailing button or icon. */
  right?: ReactNode;
};

export const ContentRow = ({ left, title, subtitle, link, right }: Props) => (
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
      {link ? <LinkName name={link} /> : null}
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
});
