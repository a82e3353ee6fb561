/*
 * A banner telling how long a campaign lasts and, before it begins, how far off the start is. The
 * caller passes the current time, so the text moves on only when a new one is given.
 */
import { StyleSheet, Text } from 'react-native';
import { language } from '@/languages';
import { BLUE_LIGHT2, SPACE, TextStyles, YELLOW } from '@/theme';
import { dateSpanText } from './spans';

type Props = { start: Date; end: Date; now: Date };

/** A campaign's duration, and its start if that is in the future. */
export function DurationBanner({ start, end, now }: Props) {
  const { promoLastFor, promoStart, awayFor } = language.modMarketplace;
  // An empty or reversed span has no duration to show.
  if (end <= start) return null;
  // A start equal to now counts as begun.
  const hasBegun = start <= now;
  return (
    <Text style={[TextStyles.regular, styles.banner, hasBegun && styles.running]}>
      {hasBegun ? (
        promoLastFor
      ) : (
        <>
          {promoStart}
          <Text style={TextStyles.bold}>{dateSpanText(now, start)}</Text>
          {awayFor}
        </>
      )}
      <Text style={TextStyles.bold}>{dateSpanText(start, end)}</Text>
    </Text>
  );
}

/**
 * The suffix adds two hex digits of alpha, about a third opaque, so YELLOW has to be a six-digit
 * hex colour.
 */
const styles = StyleSheet.create({
  banner: { padding: SPACE.m, borderRadius: 10, overflow: 'hidden', backgroundColor: BLUE_LIGHT2 },
  running: { backgroundColor: `${YELLOW}55` },
});
