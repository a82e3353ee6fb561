import { StyleSheet, View } from 'react-native';
import { GET_PRICE_TIERS_ACTION, type PriceTierRecord } from '@/actions/ServiceFacade';
import { EditIcon, Fact, ListScreen, Section, useStack } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { IMG_NO_PRODUCT_TIERS, SPACE } from '@/theme';
import { PartHead } from '../PartHead';
import { useCanEditProducts } from '../useCanEditProducts';
import { usePartList } from '../usePartList';

const BY_CUSTOMER = { sort_column: 'customer_type_name', sort_type: 'asc' };

export function PriceTiers() {
  const { navigate } = useStack('PRODUCT_NAVIGATOR');
  const { product, list } = usePartList(GET_PRICE_TIERS_ACTION, { query: BY_CUSTOMER });
  const mayChange = useCanEditProducts();
  const productId = product.id;
  const open = (tier: PriceTierRecord) =>
    navigate('PRICE_TIERS_FORM_SCREEN', { ...tier, productId, title: language.editPriceTiers });
  return (
    <ListScreen
      list={list}
      top={<PartHead title={language.priceTiersTitle} count={counted(list.total, 'priceTiersCount')} />}
      empty={language.noPriceTiers}
      emptyPicture={IMG_NO_PRODUCT_TIERS}
      onAdd={
        mayChange
          ? () => navigate('PRICE_TIERS_FORM_SCREEN', { productId, title: language.addPriceTiers })
          : undefined
      }
      addLabel="addPriceTiers"
    >
      {(tier) => (
        <View style={styles.card}>
          <Section
            title={tier.customer_type_name || '-'}
            action={mayChange && <EditIcon onPress={() => open(tier)} />}
          >
            <Fact label={language.variant} value={tier.product_variant_name || language.all} />
            <Fact label={language.startQty} value={String(Number(tier.qty_from) ? tier.qty_from : '-')} />
            <Fact label={language.sellPrice} value={tier.fsell_price || '-'} />
          </Section>
        </View>
      )}
    </ListScreen>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: SPACE.m } });
