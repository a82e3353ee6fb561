/*
 * Loads the third-party groups, takes the marketplace group out of them and lists its channels
 * with a badge for their activation state. Tapping a row stores that channel in state, which opens
 * the banner, and closing the banner clears it. Without a group or visible channels, an empty
 * message replaces the heading.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { GET_THIRD_PARTY_ACTION, type Channel, type ThirdPartyGroup } from '@/actions/ServiceFacade';
import { Page, EmptyOrError, Row, StatusBadge, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK, GREEN1, IMG_NO_PRODUCT, ORANGE, TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { ChannelLogo } from './ChannelLogo';
import { ModalBannerMarketplace } from './ModalBannerMarketplace';

const MARKETPLACE_GROUP = 5;
/**
 * Ids of channels that are dropped from the list even when the service returns them.
 */
const HIDDEN_CHANNELS = [16, 18];

const query = { sort_column: 'view_sort', sort_type: 'asc' };

/**
 * String() lets the number 1 and the text '1' match alike. A channel without a main_store entry
 * becomes 'undefined', matches neither list and shows as inactive.
 */
function stateOf({ main_store }: Channel) {
  const status = String(main_store?.[0]?.activation_status);
  if (['A', '1'].includes(status)) return { text: language.modGlobal.active, color: GREEN1 };
  if (['P', '2'].includes(status)) return { text: language.modMarketplace.inProcess, color: ORANGE };
  return { text: language.modGlobal.innactive, color: GRAY_DARK };
}

/** The hub: each marketplace channel with the store's activation state. */
export function Marketplaces() {
  const registry = useRecord<ThirdPartyGroup[]>(() => GET_THIRD_PARTY_ACTION(query), { onFocus: true });
  // Holds the whole channel rather than a flag, so one value decides both whether the banner is
  // open and what it shows.
  const [opened, setOpened] = useState<Channel>();
  const group = registry.data?.find(({ id }) => sameId(id, MARKETPLACE_GROUP));
  // Number() is needed because includes compares strictly: an id of '16' would otherwise not match
  // 16 and the channel would appear.
  const channels = (group?.thirdparty_items ?? []).filter(({ id }) => !HIDDEN_CHANNELS.includes(Number(id)));
  return (
    <Page record={registry} onRefresh={registry.reload}>
      {channels.length === 0 ? (
        <EmptyOrError text={language.modMarketplace.noActivService} picture={IMG_NO_PRODUCT} />
      ) : (
        <Text role="heading" style={TextStyles.bold1}>
          {group?.name}
        </Text>
      )}
      <View>
        {channels.map((channel) => (
          <Row
            key={channel.id}
            title={channel.alias_name}
            left={<ChannelLogo channel={channel} size={48} />}
            right={<StatusBadge {...stateOf(channel)} />}
            onPress={() => setOpened(channel)}
          />
        ))}
      </View>
      <ModalBannerMarketplace channel={opened} onClose={() => setOpened(undefined)} />
    </Page>
  );
}
