/*
 * Draws the last step of the wallet application: a card for each chosen outlet with its business
 * and bank data, and a section with the fees. It only reads the data passed in and keeps no state.
 * Fees follow the order of WALLETS, not the order in which wallets were picked.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Fact, ImageFallback, ImageScale, Section } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { GRAY3, SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { WALLETS } from './branding';
import { OutletCard } from './outlets';
import type { Chosen, Photo } from './walletApplication';

/**
 * Empty strings have to show as a dash too, hence || and not ?? in the values below.
 */
export function WalletSummary({ outlet, data, isPersonal }: Chosen & { isPersonal: boolean }) {
  const { modDigitalPay, modGlobal, modMarketplace, modStore } = language;
  return (
    <OutletCard name={outlet.name}>
      <Fact
        label={modDigitalPay.formBusiness}
        value={isPersonal ? modStore.personal : modStore.businessEntity}
      />
      <Fact label={modDigitalPay.typeBusiness} value={data.businessType?.value || '-'} />
      <Fact label={modDigitalPay.zmtShopUrl} value={data.urlId || '-'} />
      <Fact label={modDigitalPay.storeAddress} value={data.address || '-'} />
      <PhotoFact label={modDigitalPay.companyLogo} photo={data.photoCompany} />
      <Fact label={modGlobal.bankName} value={data.bank?.name || '-'} />
      <Fact label={modGlobal.branch} value={data.branch || '-'} />
      <Fact label={modGlobal.accName} value={data.accountName || '-'} />
      <Fact label={modGlobal.accNumber} value={data.accountNo || '-'} />
      <PhotoFact label={modMarketplace.accBookPhoto} photo={data.photoSavingAccount} />
    </OutletCard>
  );
}

/**
 * Counterpart of Fact for values that are pictures: the label takes the free width and the image
 * stands at the end of the row.
 */
const PhotoFact = ({ label, photo }: { label: string; photo: Photo }) => (
  <View style={styles.fact}>
    <Text style={[TextStyles.regular14GreyDark, styles.label]}>{label}</Text>
    <ImageFallback uri={photo} />
  </View>
);

/**
 * With chosen null, absent or empty, the filter lets all wallets through; otherwise just those
 * whose id was chosen. A wallet without a fee key then yields no row. For example, ids 2 and 5
 * give a single row for GoPay, because LinkAja has no fee here.
 */
export const WalletFees = ({ chosen }: { chosen?: { id: Id }[] | null }) => (
  <Section title={language.application.fees}>
    {WALLETS.filter(({ id }) => !chosen?.length || chosen.some((one) => sameId(one.id, id))).map(
      ({ id, value, icon, fee }) =>
        fee && (
          <View key={id} style={styles.fact}>
            <ImageScale source={icon} resizeMode="contain" style={styles.icon} />
            <Text style={[TextStyles.regular, styles.label]}>{value}</Text>
            <Text style={TextStyles.semiBold}>{language.modDigitalPay[fee]}</Text>
          </View>
        ),
    )}
  </Section>
);

/**
 * The fact row is shared by the photo rows and the fee rows, so a change here affects both.
 */
const styles = StyleSheet.create({
  fact: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  label: { flex: 1 },
  icon: { width: 28, height: 28 },
});
