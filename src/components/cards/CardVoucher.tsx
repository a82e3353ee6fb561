import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { Flag, Id } from '@/state/records';
import { BLUE_LIGHT2, GRAY1, GRAY3, SPACE, TextStyles } from '@/theme';
import { isAmountDiscount } from '@/utils/money';
import { isOn } from '@/utils/values';
import { Touch } from '../buttons/Touch';
import { useRights } from '../hooks/useRights';
import { AnimateIn } from '../layout/AnimateIn';
import { Icon } from '../media/Icon';
import { Shadowed } from '../layout/Shadowed';

export type Voucher = {
  id: Id;
  title: string;
  code: string;
  factive_date?: string;
  discount_amount?: number | string | null;
  discount_percent?: number | string | null;
  fdiscount_amount?: string;
  fdiscount_percent?: string;
  no_expiry?: Flag;
  fexpiry_date?: string;
  usage?: number | string;
};

/** A discount voucher; expands to show its expiry and usage. */
export function CardVoucher({ item }: { item: Voucher }) {
  const [isExpanded, setExpanded] = useState(false);
  const can = useRights();
  const mayOpen = (['show', 'update'] as const).some((feature) =>
    can({ permission: { module: 'discount_coupons', feature } }),
  );
  const open = () =>
    NavigationService.navigate('VOUCHER_DISCOUNT_NAVIGATOR', {
      screen: 'DISCOUNT_VOUCHER_DETAIL_SCREEN',
      params: { data: item, title: item.title },
    });
  const discount = isAmountDiscount(item) ? item.fdiscount_amount : item.fdiscount_percent;
  return (
    <Shadowed style={styles.card}>
      <View>
        <Touch onPress={mayOpen ? open : undefined} style={styles.body}>
          <Text style={TextStyles.semiBold1}>{item.title}</Text>
          <Text style={TextStyles.regularSmallGreyDark}>{item.factive_date}</Text>
          <View style={styles.facts}>
            <Fact label={language.modGlobal.code} value={item.code} />
            <Fact label={language.modGlobal.discount} value={discount} />
          </View>
        </Touch>
        <Icon
          name={isExpanded ? 'chevron-up' : 'chevron-down'}
          label="show"
          onPress={() => setExpanded(!isExpanded)}
          container={styles.more}
        />
      </View>
      {isExpanded && (
        <AnimateIn style={styles.band}>
          <Fact
            label={language.modDiscount.expired}
            value={isOn(item.no_expiry) ? language.modDiscount.noExpiry : item.fexpiry_date}
          />
          <Fact label={language.modGlobal.usage} value={item.usage} />
        </AnimateIn>
      )}
    </Shadowed>
  );
}

const Fact = ({ label, value }: { label: string; value?: string | number }) => (
  <View style={styles.fact}>
    <Text style={TextStyles.regularSmallGreyDark}>{label}</Text>
    <Text style={TextStyles.semiBold}>{value ?? '-'}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden' },
  body: { padding: SPACE.m, gap: 2 },
  facts: {
    flexDirection: 'row',
    gap: SPACE.m,
    marginTop: SPACE.s,
    paddingTop: SPACE.s,
    paddingRight: 44,
    borderTopWidth: 1,
    borderTopColor: GRAY1,
  },
  fact: { flex: 1 },
  band: {
    flexDirection: 'row',
    gap: SPACE.m,
    padding: SPACE.m,
    paddingRight: 56,
    backgroundColor: BLUE_LIGHT2,
  },
  more: {
    position: 'absolute',
    bottom: SPACE.m,
    right: SPACE.m,
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: GRAY3,
  },
});
