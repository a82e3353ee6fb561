/*
 * A list row for a campaign: its kind, minimum order, end date, a badge counting down to its next
 * turning point, and what it applies to. The status decides both the badge and the dimming of the
 * photos, and the scope type decides between a label and thumbnails.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodCampaignRecord } from '@/actions/ServiceFacade';
import { ImageFallback, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLACK, GRAY10, GRAY3, GREEN1, PRIMARY_COLOR, SPACE, TextStyles, WHITE, YELLOW } from '@/theme';
import { newDate } from '@/utils';
import { campaignKindOf } from './kinds';
import { longDate, timeLeft } from './spans';

type Props = { campaign: GrabFoodCampaignRecord; onPress: () => void };

/**
 * Compared as a string so that 0 and '0' both count as ended.
 */
export const hasEnded = ({ camp_status_id }: GrabFoodCampaignRecord) => String(camp_status_id) === '0';

export function CampaignRow({ campaign, onPress }: Props) {
  const { name, disc_type, fmin_order_amount, end_time } = campaign;
  const { modGlobal, modMarketplace } = language;
  return (
    <Row
      title={name}
      subtitle={`${modMarketplace.minBuy}${fmin_order_amount}`}
      left={<Image source={campaignKindOf(disc_type).picture} contentFit="contain" style={styles.kind} />}
      right={<Scope campaign={campaign} />}
      onPress={onPress}
    >
      <View style={styles.status}>
        <TimeBadge campaign={campaign} />
        <Text style={[TextStyles.regularSmallGreyDark, styles.until]}>
          {modGlobal.validThru} {longDate(end_time)}
        </Text>
      </View>
    </Row>
  );
}

/** Time until the campaign starts or, once it is running, ends. */
function TimeBadge({ campaign }: { campaign: GrabFoodCampaignRecord }) {
  // An ended campaign has nothing left to count down to, so it gets no badge.
  if (hasEnded(campaign)) return null;
  // Status 2 counts towards the end time in yellow; other statuses that have not ended count
  // towards the start time in green.
  const isRunning = String(campaign.camp_status_id) === '2';
  return (
    <Text
      style={[
        TextStyles.smallSemiBold,
        styles.badge,
        isRunning ? { backgroundColor: YELLOW, color: BLACK } : { backgroundColor: GREEN1, color: WHITE },
      ]}
    >
      {timeLeft(newDate(isRunning ? campaign.end_time : campaign.start_time))}
    </Text>
  );
}

/**
 * The number of thumbnails shown before the rest is summed up. Five items give three photos and
 * "+2"; exactly three give no counter.
 */
const SHOWN = 3;

/** A "whole order" label, or thumbnails of the first items. */
function Scope({ campaign }: { campaign: GrabFoodCampaignRecord }) {
  // Scope type 1 returns before the item list is touched.
  if (Number(campaign.disc_scope_type) === 1) {
    return <Text style={[TextStyles.smallSemiBoldBlue, styles.whole]}>{language.modGlobal.totalOrder}</Text>;
  }
  // The photos overlap, so zIndex falls from 3 to 1 to keep each one above its right neighbour.
  const items = campaign.disc_scope_items;
  return (
    <View style={styles.photos}>
      {items.slice(0, SHOWN).map((item, place) => (
        <View key={item.id} style={[styles.photo, { zIndex: SHOWN - place }]}>
          <ImageFallback uri={item.detail?.default_photo} disabled style={styles.picture} />
          {hasEnded(campaign) && <View style={styles.dim} />}
        </View>
      ))}
      {items.length > SHOWN && (
        <View style={[styles.photo, styles.more]}>
          <Text style={TextStyles.smallSemiBold}>+{items.length - SHOWN}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Frame and picture share this size so that the picture fills its frame.
 */
const SIZE = 32;

/**
 * Each photo is pulled 10 to the left to overlap the one before; the row's left padding of 10
 * makes up for that on the first photo.
 */
const styles = StyleSheet.create({
  kind: { width: 32, height: 32 },
  status: { flexWrap: 'wrap', flexDirection: 'row', alignItems: 'center', gap: SPACE.s, marginTop: 2 },
  until: { flexShrink: 1 },
  badge: { flexShrink: 0, paddingHorizontal: 6, paddingVertical: 1, borderRadius: 4, overflow: 'hidden' },
  whole: {
    paddingVertical: SPACE.xs,
    paddingHorizontal: SPACE.m,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: PRIMARY_COLOR,
  },
  photos: { flexDirection: 'row', paddingLeft: 10 },
  photo: { width: SIZE, height: SIZE, marginLeft: -10, borderRadius: 8, overflow: 'hidden' },
  picture: { width: SIZE, height: SIZE, borderRadius: 8, borderWidth: 1, borderColor: WHITE },
  dim: { position: 'absolute', inset: 0, backgroundColor: '#00000066' },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: GRAY3,
    borderWidth: 1,
    borderColor: GRAY10,
    paddingLeft: 6,
  },
});
