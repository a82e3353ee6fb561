import { StyleSheet, Text } from 'react-native';
import type { Channel } from '@/actions/ServiceFacade';
import { Icon, ImageScale, Shadowed, StatusBadge, Touch } from '@/components/SharedComponents';
import { GRAY_DARK, SPACE, TextStyles, TRANSPARENT, WHITE1, WHITE2 } from '@/theme';
import { paymentBranding } from './branding';
import { applicationOf, chipColor, labelOf } from './status';

type Props = { items: Channel[]; onOpen: (item: Channel) => void };

export const PaymentList = ({ items, onOpen }: Props) => (
  <Shadowed style={styles.card}>
    {items.map((item, index) => {
      const application = applicationOf(item);
      const { logo } = paymentBranding(item.id);
      return (
        <Touch
          key={item.id}
          onPress={() => onOpen(item)}
          style={[styles.row, { backgroundColor: index % 2 ? WHITE2 : WHITE1 }]}
        >
          <ImageScale source={logo} resizeMode="contain" style={styles.logo} />
          <Text numberOfLines={2} style={[TextStyles.semiBold, styles.name]}>
            {item.alias_name}
          </Text>
          <StatusBadge text={labelOf(application)} color={chipColor(application)} />
          <Icon name="chevron-right" size={20} color={GRAY_DARK} container={styles.more} />
        </Touch>
      );
    })}
  </Shadowed>
);

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden' },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingHorizontal: SPACE.m,
  },
  logo: { width: 40, height: 40, backgroundColor: TRANSPARENT },
  name: { flex: 1 },
  more: { width: 20, height: 20 },
});
