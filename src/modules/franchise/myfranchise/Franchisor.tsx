import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { MyFranchiseRecord } from '@/actions/ServiceFacade';
import { Icfacebook, IcTiktok } from '@/assets/partners';
import { Icon, ImageFallback, Shadowed } from '@/components/SharedComponents';
import { language } from '@/languages';
import { openWebUrl } from '@/services/pages';
import { GRAY3, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

export function Franchisor({ franchisor, indicator }: MyFranchiseRecord) {
  const name = franchisor?.name || '-';
  const pages = [
    { network: 'Facebook', mark: Icfacebook, link: franchisor?.link_facebook },
    { network: 'Instagram', mark: undefined, link: franchisor?.link_instagram },
    { network: 'Tiktok', mark: IcTiktok, link: franchisor?.link_tiktok },
  ];
  return (
    <>
      <View style={styles.head}>
        <Text role="heading" style={TextStyles.bold1}>
          {language.yourFranchisor}
        </Text>
        <Text style={TextStyles.regular14GreyDark}>
          {[language.already, indicator?.accepted_date_human || '-', language.joined].join(' ')}
        </Text>
      </View>
      <Shadowed style={styles.card}>
        <View style={styles.row}>
          <ImageFallback uri={franchisor?.logo} style={styles.logo} />
          <Text style={[TextStyles.bold1, styles.grows]}>{name}</Text>
        </View>
        {pages.map(({ network, mark, link }) => (
          <View key={network} style={[styles.row, styles.lined]}>
            {mark ? (
              <Image source={mark} contentFit="contain" style={styles.mark} />
            ) : (
              <Icon name="instagram" size={22} color="#D62976" container={styles.mark} />
            )}
            <View style={styles.grows}>
              <Text style={TextStyles.semiBold}>{network}</Text>
              <Text numberOfLines={1} style={TextStyles.regularSmallGreyDark}>
                {name}
              </Text>
            </View>
            {link && (
              <Icon
                name="external-link"
                color={PRIMARY_COLOR}
                label="show"
                onPress={() => openWebUrl(link.replace(/^www\./i, ''))}
              />
            )}
          </View>
        ))}
      </Shadowed>
    </>
  );
}

const styles = StyleSheet.create({
  head: { gap: SPACE.xs, marginTop: SPACE.s },
  card: { borderRadius: 10, paddingHorizontal: SPACE.l },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: SPACE.s },
  lined: { borderTopWidth: 1, borderTopColor: GRAY3 },
  logo: { width: 48, height: 48, borderRadius: 24 },
  mark: { width: 28, height: 28 },
  grows: { flex: 1 },
});
