import { StyleSheet, Text } from 'react-native';
import { GET_PRODUCT_SERIAL_ACTION, type ProductSerialRecord } from '@/actions/ServiceFacade';
import { Fact, Icon, ListScreen, Section, Touch, useStack } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { IMG_NO_PRODUCT, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { PartHead } from '../../PartHead';
import { useCanEditProducts } from '../../useCanEditProducts';
import { usePartList } from '../../usePartList';

/** The order and stock documents that reference a serial number. */
const documentsOf = (serial: ProductSerialRecord) =>
  [
    isOn(serial.is_closedorders) && (serial.order_no || '-'),
    isOn(serial.is_stockincomings) && (serial.stock_in_out_ref || '-'),
    isOn(serial.is_stockoutgoings) && (serial.stock_in_out_ref || '-'),
  ].filter((text) => text !== false);

export function Seri() {
  const { product, list } = usePartList(GET_PRODUCT_SERIAL_ACTION, { reloadOnFocus: true });
  const { navigate } = useStack('PRODUCT_NAVIGATOR');
  const mayChange = useCanEditProducts();
  const variants = (product.variant ?? []).map((variant) => ({ ...variant, value: variant.name }));
  return (
    <ListScreen
      list={list}
      top={<PartHead title={language.productSerial} count={counted(list.total, 'productSerial')} />}
      empty={language.product_no_serials}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={mayChange ? () => navigate('ADD_SERI_SCREEN', { productId: product.id, variants }) : undefined}
    >
      {(item, index) => (
        <Touch
          pressedOpacity={0.8}
          onPress={mayChange ? () => navigate('EDIT_SERI_SCREEN', { index, item, variants }) : undefined}
          style={styles.card}
        >
          <Section
            title={item.serial_no || '-'}
            action={mayChange && <Icon name="edit-2" color={PRIMARY_COLOR} />}
          >
            <Text style={[TextStyles.regularSmallGreyDark, styles.label]}>{language.serialNumber}</Text>
            <Fact label={language.variant} value={item.product_variant_name || language.all} />
            <Fact label={language.orderNumber} value={documentsOf(item)} />
            <Fact label={language.registered} value={item.status === 'A' ? language.yes : language.no} />
          </Section>
        </Touch>
      )}
    </ListScreen>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: SPACE.m },
  label: { marginTop: -SPACE.s, marginBottom: SPACE.s },
});
