import { StyleSheet, Text } from 'react-native';
import {
  GET_FRANCHISE_ID_ACTION,
  GET_STORE_INFO_ACTION,
  type BrandOutletGroup,
  type FranchiseBrandRecord,
} from '@/actions/ServiceFacade';
import {
  Icon,
  Page,
  Row,
  RowGroup,
  Section,
  Touch,
  useReduxRecord,
  useRecord,
} from '@/components/SharedComponents';
import { IMG_NO_OUTLET } from '@/assets/empty';
import { counted, language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { openWebUrl } from '@/services/pages';
import { useAppSelector } from '@/state/hooks';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { BrandFact } from './BrandFact';

function openGroup(group: BrandOutletGroup) {
  NavigationService.navigate('FRANCHISE_MY_BRANDS_NAVIGATOR', {
    screen: 'BRAND_DETAILS_SCREEN',
    params: { title: group.city_name || group.category || '-', detail: group.detail ?? [] },
  });
}

export function MyBrandsScreen() {
  const info = useAppSelector((state) => state.auth.infoStore);
  const store = useReduxRecord(info, GET_STORE_INFO_ACTION);
  const brand = useRecord<FranchiseBrandRecord>(() => GET_FRANCHISE_ID_ACTION());
  const { data = {} } = brand;
  const cities = data.outlet_franchisee_by_city ?? [];
  const categories = data.outlet_franchisee_by_category ?? [];
  const pages = [
    ['facebook', 'Facebook', data.link_facebook],
    ['instagram', 'Instagram', data.link_instagram],
    ['music', 'Tiktok', data.link_tiktok],
  ] as const;
  const total = cities.reduce((sum, { count }) => sum + Number(count), 0);

  const openSettings = () =>
    NavigationService.navigate('FRANCHISE_MY_BRANDS_NAVIGATOR', {
      screen: 'BRAND_SETTINGS_SCREEN',
      params: { title: language.changeMyBrand, data },
    });

  return (
    <Page record={store.phase !== 'ready' || store.hasReloadFailed ? store : brand}>
      <Section
        title={info.name ?? '-'}
        action={
          <Touch onPress={openSettings} style={styles.settings}>
            <Icon name="settings" size={16} color={PRIMARY_COLOR} container={styles.icon} />
            <Text style={TextStyles.smallSemiBoldBlue}>{language.setting}</Text>
          </Touch>
        }
      >
        <BrandFact icon="tag" label={language.name} value={info.name || '-'} />
        <BrandFact
          icon="trending-up"
          label={language.performIndicatorOutlet}
          value={
            isOn(data.indicator?.use_default_outlet_performance)
              ? language.default
              : language.modGlobal.custom
          }
        />
        <BrandFact icon="map-pin" label={language.address} value={info.address || '-'} />
        {pages.map(([icon, label, link]) => (
          <BrandFact key={icon} icon={icon} label={label} value={link} onPress={() => openWebUrl(link)} />
        ))}
      </Section>
      <RowGroup
        title={
          cities.length
            ? `${counted(total, 'outletSpread')} ${counted(cities.length, 'city')}`
            : language.city
        }
        items={cities}
        empty={language.noOutlet}
        emptyPicture={IMG_NO_OUTLET}
      >
        {(group) => <Group key={group.city_name} name={group.city_name} group={group} />}
      </RowGroup>
      <RowGroup
        title={
          categories.length ? counted(categories.length, 'modFranchise.outletCategory') : language.category
        }
        items={categories}
        empty={language.noOutlet}
        emptyPicture={IMG_NO_OUTLET}
      >
        {(group) => <Group key={group.category} name={group.category} group={group} />}
      </RowGroup>
    </Page>
  );
}

const Group = ({ name, group }: { name?: string | null; group: BrandOutletGroup }) => (
  <Row
    title={name || '-'}
    subtitle={counted(group.count, 'modFranchise.outlet')}
    left={<Icon name="storefront-outline" source="ii" color={PRIMARY_COLOR} />}
    right={<Icon name="chevron-right" />}
    onPress={() => openGroup(group)}
  />
);

const styles = StyleSheet.create({
  settings: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACE.s },
  icon: { width: 24 },
});
