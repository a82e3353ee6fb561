import { StyleSheet, Text } from 'react-native';
import {
  GET_PRODUCT_BUY_PRICES_ACTION,
  type BuyPrice,
  type SupplierProductRow,
} from '@/actions/ServiceFacade';
import {
  DocumentRow,
  ListScreen,
  ListSheet,
  mayOpenStockDocument,
  usePagedList,
  useRights,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';

type Props = { isVisible: boolean; onClose: () => void; product?: SupplierProductRow };

/** A product's purchase price history, across all suppliers. */
export function ModalIncomingStocks({ isVisible, onClose, product }: Props) {
  const { product_id = 0, product_variant_id, product_name, product_variant_name } = product ?? {};
  const variant = product_variant_id || undefined;
  const list = usePagedList((query) => GET_PRODUCT_BUY_PRICES_ACTION(query, product_id, variant), {
    query: { sort_column: 'trans_no', sort_type: 'desc', search: '' },
    key: [product_id, variant],
    enabled: product !== undefined,
  });
  const mayOpen = mayOpenStockDocument(useRights(), 'stock_in');

  function open({ id }: BuyPrice) {
    onClose();
    NavigationService.navigate('INVENTORY_NAVIGATOR', {
      screen: 'INVENTORY_INCOMING_VIEW_SCREEN',
      params: { id, title: language.modInventory.detailIncomingStock },
    });
  }

  return (
    <ListSheet
      isVisible={isVisible}
      onClose={onClose}
      title={[product_name || '-', variant && product_variant_name].filter(Boolean).join(' - ')}
    >
      <ListScreen
        search
        list={list}
        empty={language.no_incoming_stock_yet}
        top={
          <Text style={[TextStyles.semiBold, styles.head]}>
            {language.incomingStock} ({list.total})
          </Text>
        }
      >
        {(entry) => (
          <DocumentRow
            number={entry.trans_no}
            subtitle={formatWithLocale(entry.date, 'dd MMMM yyyy')}
            facts={[
              { label: language.buyPrice, value: entry.fbuy_price || '0' },
              { label: language.qty, value: entry.fqty || '0' },
              { label: language.variant, value: entry.product_variant_name },
              { label: language.supplier, value: entry.supplier_name },
            ]}
            onPress={mayOpen ? () => open(entry) : undefined}
          />
        )}
      </ListScreen>
    </ListSheet>
  );
}

const styles = StyleSheet.create({ head: { marginBottom: SPACE.m } });
