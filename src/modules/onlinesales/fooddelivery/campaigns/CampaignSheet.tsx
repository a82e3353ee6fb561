/*
 * Shows a campaign's details in a sheet: the facts of the discount first, then a row for each item
 * it covers. The sheet is open exactly while a campaign is passed, and the caller supplies the
 * action buttons. Whether the campaign has ended is worked out from its status in each part that
 * needs it, and greys the rows.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { GrabFoodCampaignRecord, GrabFoodItemRecord } from '@/actions/ServiceFacade';
import { Fact, ImageFallback, ListSheet, StatusBadge } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { GRAY1, GRAY_TEXT, GREEN1, RED, SPACE, TextStyles } from '@/theme';
import { isOn, readNumber, toMoney } from '@/utils';
import { hasEnded } from './CampaignRow';
import { hoursText } from './hoursText';
import { itemStock } from './itemStock';
import { campaignKindOf } from './kinds';
import { priceWith } from './prices';
import { longDate } from './spans';

/**
 * Clearing campaign is what hides the sheet, so onClose has to lead the owner to do that.
 */
type Props = {
  campaign?: GrabFoodCampaignRecord;
  onClose: () => void;
  /** The action buttons. */
  children: ReactNode;
};

/**
 * The content is guarded because the sheet is also rendered, hidden and with an empty title, while
 * there is no campaign. The buttons sit outside the scroll view and so stay in place while the
 * items scroll.
 */
export const CampaignSheet = ({ campaign, onClose, children }: Props) => (
  <ListSheet isVisible={campaign !== undefined} onClose={onClose} title={campaign?.name ?? ''}>
    {campaign && (
      <ScrollView contentContainerStyle={styles.content}>
        <Facts campaign={campaign} />
        {campaign.disc_scope_items.map((item) => (
          <ItemRow key={item.id} campaign={campaign} item={item} />
        ))}
      </ScrollView>
    )}
    {children}
  </ListSheet>
);

/**
 * Lists the discount, minimum order, dates and hours. The discount value is read by type: 4 is
 * free, 2 is a percentage, and others are an amount in the store's currency, so a value of 10
 * shows as 10% only for type 2.
 */
function Facts({ campaign }: { campaign: GrabFoodCampaignRecord }) {
  const currency = useSelectedStore().currency_id;
  const { disc_type, disc_value, periods } = campaign;
  // Each day's own periods are renamed to windows, the key hoursText is given here.
  const { days, range } = hoursText(periods.map(({ fday, periods: windows }) => ({ fday, windows })));
  const { modGlobal, partnerListing } = language;
  return (
    <View>
      <Fact
        label={campaignKindOf(disc_type).name}
        value={
          disc_type === 4
            ? modGlobal.free
            : disc_type === 2
              ? `${readNumber(disc_value)}%`
              : toMoney(disc_value, 2, currency)
        }
      />
      <Fact label={modGlobal.minOrder} value={campaign.fmin_order_amount} />
      <Fact
        label={modGlobal.period}
        value={`${longDate(campaign.start_time)} - ${longDate(campaign.end_time)}`}
      />
      <Fact label={partnerListing.daysAndTimes} value={[days, range]} />
      {Number(campaign.disc_scope_type) === 1 && (
        <Fact label={partnerListing.scope} value={modGlobal.totalOrder} />
      )}
    </View>
  );
}

type RowProps = { campaign: GrabFoodCampaignRecord; item: GrabFoodItemRecord };

/**
 * The end of the campaign outranks the item's own state: a past campaign dims the photo, greys the
 * name and shows neither badge nor stock. Otherwise an unavailable item gets a dimmed photo and a
 * badge, and an available one its stock text.
 */
function ItemRow({ campaign, item }: RowProps) {
  const isPast = hasEnded(campaign);
  const isOff = !isOn(item.is_available);
  const stock = itemStock(item);
  return (
    <View style={styles.item}>
      <View>
        <ImageFallback uri={item.detail?.default_photo} disabled style={styles.photo} />
        {(isPast || isOff) && <View style={styles.dim} />}
      </View>
      <View style={styles.texts}>
        <Text style={isPast ? TextStyles.semiBoldGrey : TextStyles.semiBold}>{item.alias_name}</Text>
        <Price campaign={campaign} item={item} />
      </View>
      {!isPast &&
        (isOff ? (
          <StatusBadge text={language.modGlobal.notAvail} color={RED} />
        ) : (
          <Text style={[TextStyles.regularSmall, { color: stock.color }]}>{stock.text}</Text>
        ))}
    </View>
  );
}

/**
 * Shows the old price struck through before the reduced one, or a single price if there is no
 * reduction. Going from 50 to 40 shows both numbers.
 */
function Price({ campaign, item }: RowProps) {
  // The hook must stay above the early return for free items, since hooks have to run in the same
  // order on each render.
  const currency = useSelectedStore().currency_id;
  const { price, reduced } = priceWith(campaign, item);
  const color = hasEnded(campaign) ? GRAY_TEXT : GREEN1;
  if (campaign.disc_type === 4) {
    return <Text style={[TextStyles.regularSmall, { color: GREEN1 }]}>{language.modGlobal.free}</Text>;
  }
  // The test is for undefined, not for a falsy value, so a price reduced to 0 still shows as a
  // reduction.
  return (
    <Text style={[TextStyles.regularSmall, { color }]}>
      {reduced !== undefined && (
        <>
          <Text style={styles.struck}>{toMoney(price, 2, currency)}</Text>{' '}
        </>
      )}
      {toMoney(reduced ?? price, 2, currency)}
    </Text>
  );
}

const styles = StyleSheet.create({
  content: { padding: SPACE.l, gap: SPACE.m },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingTop: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY1,
  },
  photo: { width: 44, height: 44, borderRadius: 8 },
  dim: { position: 'absolute', inset: 0, borderRadius: 8, backgroundColor: '#00000066' },
  texts: { flex: 1, gap: 2 },
  struck: { textDecorationLine: 'line-through', color: GRAY_TEXT },
});
