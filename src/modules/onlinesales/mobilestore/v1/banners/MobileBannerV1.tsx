import { StyleSheet, Text } from 'react-native';
import {
  GET_MOBILE_BANNER_V1_ACTION,
  SORT_MOBILE_BANNER_V1_ACTION,
  type ShopAppBanner,
} from '@/actions/ServiceFacade';
import { ImageFallback, LinkName, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { ORANGE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { AppList } from '../AppList';
import { readLinkTypes } from '../choices';

export function MobileBannerV1() {
  const { bannerNotFound, addBanner } = language.modMobileStore;
  const { data: listTypeLink = [] } = useRecord(readLinkTypes);
  return (
    <AppList
      module="mobile_store_banner"
      read={GET_MOBILE_BANNER_V1_ACTION}
      sort={SORT_MOBILE_BANNER_V1_ACTION}
      empty={bannerNotFound}
      addLabel="modMobileStore.addBanner"
      rowOf={(banner) => ({
        left: <ImageFallback disabled uri={banner.photo} style={styles.photo} />,
        children: <Texts banner={banner} />,
      })}
      onAdd={() =>
        NavigationService.navigate('MOBILE_STORE_NAVIGATOR', {
          screen: 'FORM_MOBILE_BANNER_V1_SCREEN',
          params: { title: addBanner, listTypeLink },
        })
      }
      onOpen={(banner) =>
        NavigationService.navigate('MOBILE_STORE_NAVIGATOR', {
          screen: 'DETAIL_MOBILE_BANNER_V1_SCREEN',
          params: { ...banner, listTypeLink },
        })
      }
    />
  );
}

const Texts = ({ banner: { title, published, link_type_name } }: { banner: ShopAppBanner }) => (
  <>
    <Text numberOfLines={2} style={TextStyles.semiBold}>
      {!isOn(published) && <Text style={styles.draft}>{language.modGlobal.draft.toLowerCase()} </Text>}
      {title}
    </Text>
    {link_type_name ? <LinkName name={link_type_name} /> : null}
  </>
);

const styles = StyleSheet.create({
  photo: { width: 40, height: 40, borderRadius: 20 },
  draft: { color: ORANGE },
});
