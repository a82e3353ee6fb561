import { StyleSheet, Text, View } from 'react-native';
import { GET_PARTNER_DETAIL_ACTION, type PartnerStore } from '@/actions/ServiceFacade';
import {
  Fact,
  ImageFallback,
  ListScreen,
  Shadowed,
  StatusBadge,
  useParams,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK, GREEN2, PRIMARY_COLOR, SPACE, TextStyles, WHITE, WHITE2 } from '@/theme';

export function JoinPartnerDetail() {
  const { data: store } = useParams('JOIN_PARTNER_NAVIGATOR', 'JOIN_PARTNER_DETAIL_SCREEN');
  const list = usePagedList(
    async () => {
      const { status, data, body } = await GET_PARTNER_DETAIL_ACTION(store.store_id);
      return { status, data: data.billing ?? [], meta: {}, summary: {}, body };
    },
    { key: store.store_id, reloadOnFocus: true },
  );
  const { alrDisbursed, unDisbursed } = language.modPartner;
  return (
    <ListScreen list={list} empty={language.modGlobal.noData} top={<Head store={store} />}>
      {(billing, index) => (
        <View style={[styles.billing, { backgroundColor: index % 2 ? WHITE2 : WHITE }]}>
          <View style={styles.texts}>
            <Text style={TextStyles.semiBold}>{billing.billing_package_option_name}</Text>
            <Text style={TextStyles.regularSmallGreyDark}>{billing.fbilling_date}</Text>
            <StatusBadge
              text={billing.comission_is_paid ? alrDisbursed : unDisbursed}
              color={billing.comission_is_paid ? GREEN2 : GRAY_DARK}
            />
          </View>
          <Text style={TextStyles.semiBold}>{billing.fcomission_amount}</Text>
        </View>
      )}
    </ListScreen>
  );
}

const Head = ({ store }: { store: PartnerStore }) => (
  <Shadowed style={styles.card}>
    <View style={styles.band} />
    <ImageFallback uri={store.logo} isShadow style={styles.logo} wrapperStyle={styles.centre} />
    <Text role="heading" style={[TextStyles.bold2, styles.text]}>
      {store.name}
    </Text>
    <Text style={[TextStyles.regularSmallGreyDark, styles.text]}>
      {language.modPartner.registeredOn} {store.fcreated_time}
    </Text>
    <View style={styles.total}>
      <Fact label={language.modPartner.totalComm} value={store.fcommission} />
    </View>
  </Shadowed>
);

const LOGO = 100;

const styles = StyleSheet.create({
  card: { marginBottom: SPACE.m, borderRadius: 10, overflow: 'hidden' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    height: LOGO - 20,
    backgroundColor: PRIMARY_COLOR,
  },
  logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2 },
  centre: { alignSelf: 'center', marginVertical: SPACE.m },
  text: { textAlign: 'center', paddingHorizontal: SPACE.l },
  total: { marginTop: SPACE.m, paddingHorizontal: SPACE.l },
  billing: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.m, borderRadius: 8 },
  texts: { flex: 1, alignItems: 'flex-start', gap: SPACE.xs },
});
