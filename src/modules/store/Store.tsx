import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GET_STORE_INFO_ACTION, sendForm, STORE_UPLOAD_LOGO_ACTION, toForm } from '@/actions/ServiceFacade';
import {
  EditIcon,
  Fact,
  ImageFallback,
  Page,
  PlaceMap,
  Section,
  useIsScreenFocused,
  useReduxRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { useAppSelector } from '@/state/hooks';
import type { StoreInfo } from '@/state/records';
import { isOn, sameId } from '@/utils';
import { emailsOf, pointOf } from './storeForm';

export function Store() {
  const info = useAppSelector((state) => state.auth.infoStore);
  const record = useReduxRecord(info, GET_STORE_INFO_ACTION);
  const point = pointOf(info);
  const isFocused = useIsScreenFocused();
  const isLost = record.phase === 'failed' && isFocused;
  useEffect(() => {
    if (isLost) NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen: 'DASHBOARD_SCREEN' });
  }, [isLost]);

  return (
    <Page record={record}>
      <ImageFallback
        uri={info.logo}
        isShadow
        upload
        handlerUpload={({ uri }) =>
          sendForm(
            STORE_UPLOAD_LOGO_ACTION,
            toForm({ file: { uri, type: 'image/jpeg', name: 'images.jpeg' } }),
          )
        }
        style={styles.logo}
        wrapperStyle={styles.centre}
      />
      <Section
        title={language.storeProfile}
        action={
          <EditIcon
            label="editStore"
            onPress={() => NavigationService.navigate('STORE_NAVIGATOR', { screen: 'EDIT_STORE_SCREEN' })}
          />
        }
      >
        <Fact label={language.storeName} value={info.name} />
        <Fact
          label={language.companyType}
          value={isOn(info.is_company) ? language.businessEntity : language.personal}
        />
        <Fact label={language.businessCategory} value={info.business_type_name} />
        <Fact label={language.phone} value={[info.phone_1, info.phone_2, info.phone_3]} />
        <Fact label={language.email} value={emailsOf(info)[0]} />
      </Section>
      <Section title={language.storeAddress}>
        {point && <PlaceMap point={point} />}
        <Fact label={language.address} value={info.address || '-'} lines={3} />
        <Fact label={language.country} value={info.country_name || '-'} />
        <Fact label={language.province} value={info.state_name || '-'} />
        <Fact label={language.city} value={info.city_name || '-'} />
        <Fact label={language.district} value={districtOf(info) || '-'} />
        <Fact label={language.postalCode} value={info.postal_code || '-'} />
      </Section>
    </Page>
  );
}

const districtOf = ({ subdistricts = [], subdistrict_id, subdistrict_name }: StoreInfo) =>
  subdistricts.length && subdistrict_id
    ? subdistricts.find(({ id }) => sameId(id, subdistrict_id))?.name
    : subdistrict_name;

const styles = StyleSheet.create({
  logo: { width: 120, height: 120, borderRadius: 60 },
  centre: { alignSelf: 'center' },
});
