import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GRAY1, GRAY8, SPACE, TextStyles, WHITE2, type Picture } from '@/theme';
import { formatWithLocale } from '@/utils/dates';
import { Touch } from '../buttons/Touch';
import { Shadowed } from '../layout/Shadowed';

export type DocumentFact = {
  label: string;
  value?: string | null;
  /** Shown before the value, such as a `PaidBadge`. */
  badge?: ReactNode;
  color?: string;
};

type Props = {
  number?: string | null;
  /** In the service's format; displayed with the weekday. */
  date?: string | null;
  /** Shown instead of the date. */
  subtitle?: string | null;
  /** Logo of the document's source. */
  picture?: Picture;
  /** Shown instead of `picture`, such as a product image or an avatar. */
  left?: ReactNode;
  status?: ReactNode;
  facts: DocumentFact[];
  onPress?: () => void;
};

/** A document's summary card, as a list row or at the top of its detail screen. */
export function DocumentRow({ number, date, subtitle, picture, left, status, facts, onPress }: Props) {
  const below = subtitle ?? (date && formatWithLocale(date, 'eeee, dd MMMM yyyy'));
  return (
    <Shadowed style={[styles.card, onPress && styles.listed]}>
      <Touch onPress={onPress} pressedOpacity={0.8} style={styles.face}>
        <View style={styles.head}>
          {left}
          {picture && <Image source={picture} contentFit="contain" style={styles.picture} />}
          <View style={styles.texts}>
            <Text numberOfLines={2} style={TextStyles.bold}>
              {number || '-'}
            </Text>
            {below ? (
              <Text numberOfLines={2} style={TextStyles.regularSmallGreyDark}>
                {below}
              </Text>
            ) : null}
          </View>
          {status}
        </View>
        {facts.length > 0 && (
          <View style={styles.facts}>
            {facts.map(({ label, value, badge, color }, index) => (
              <View key={label} style={[styles.fact, index > 0 && styles.next]}>
                <Text style={[TextStyles.regularSmall, styles.label]}>{label}</Text>
                <View style={styles.value}>
                  {badge}
                  <Text
                    numberOfLines={2}
                    style={[TextStyles.semiBold, styles.text, color ? { color } : null]}
                  >
                    {value || '-'}
                  </Text>
                </View>
              </View>
            ))}
          </View>
        )}
      </Touch>
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10 },
  listed: { marginBottom: 10 },
  face: { gap: SPACE.m, padding: SPACE.m, borderRadius: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  picture: { width: 30, height: 30 },
  texts: { flex: 1, gap: 2 },
  facts: { paddingHorizontal: SPACE.m, borderRadius: 8, backgroundColor: WHITE2 },
  fact: {
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.l,
    paddingVertical: SPACE.xs,
  },
  label: { color: GRAY8 },
  next: { borderTopWidth: 1, borderTopColor: GRAY1 },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: SPACE.s },
  text: { flexShrink: 1, textAlign: 'right' },
});
