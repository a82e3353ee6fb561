import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  DOWNLOAD_SUPPLIER_PRODUCTS_ACTION,
  GET_SUPPLIER_PRODUCT_ACTION,
  type SupplierProductRow,
} from '@/actions/ServiceFacade';
import {
  DocumentList,
  DocumentRow,
  SideButton,
  useFilter,
  useParams,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { ModalFilterProducts } from './filters';
import { ModalIncomingStocks } from './ModalIncomingStocks';

export function Products() {
  const { id, name } = useParams('CUSTOMER_SUPPLIER_NAVIGATOR', 'SUPPLIER_DETAIL_SCREEN');
  const filter = useFilter({ sort_column: 'product_id', sort_type: 'desc' });
  const list = usePagedList((query) => GET_SUPPLIER_PRODUCT_ACTION(query, id), {
    query: { ...filter.sort, per_page: 15, search: '' },
    key: [id, filter.value],
  });
  const [shown, setShown] = useState<{ product?: SupplierProductRow; isVisible: boolean }>({
    isVisible: false,
  });
  return (
    <>
      <DocumentList
        list={list}
        filter={filter}
        count="product"
        empty={language.no_product_yet}
        top={
          <SideButton
            title={language.exportExcel}
            iconBefore={{ name: 'download', size: 16 }}
            textStyle={TextStyles.semiBold}
            containerStyle={styles.export}
            onPress={() =>
              void DOWNLOAD_SUPPLIER_PRODUCTS_ACTION({ type: 'xlsx', p: 0 }, `product_${name}.xlsx`, id)
            }
          />
        }
      >
        {(product) => (
          <DocumentRow
            number={product.product_name}
            subtitle={product.product_variant_name}
            facts={factsOf(product)}
            onPress={() => setShown({ product, isVisible: true })}
          />
        )}
      </DocumentList>
      <ModalFilterProducts {...filter.sheet} />
      <ModalIncomingStocks {...shown} onClose={() => setShown({ ...shown, isVisible: false })} />
    </>
  );
}

function factsOf(row: SupplierProductRow) {
  const [stock, price] = row.product_variant_id
    ? [row.product_variant_stock_qty, row.fproduct_variant_buy_price]
    : [row.product_stock_qty, row.fproduct_buy_price];
  return [
    { label: language.qty, value: String(stock ?? '-') },
    { label: language.buyPrice, value: price },
  ];
}

const styles = StyleSheet.create({ export: { marginBottom: SPACE.m } });
