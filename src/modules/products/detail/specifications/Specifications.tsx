import { StyleSheet, Text } from 'react-native';
import { GET_PRODUCT_SPECIFICATION_ACTION, type Branching } from '@/actions/ServiceFacade';
import { Icon, ListScreen, OpenableRow, Row, useRecord, useStack } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { IMG_NO_PRODUCT, PRIMARY_COLOR, TextStyles } from '@/theme';
import { PartHead } from '../../PartHead';
import { useCanEditProducts } from '../../useCanEditProducts';
import { usePartList } from '../../usePartList';
import { readMasters } from './readMasters';

export function Specifications() {
  const { product, list } = usePartList(GET_PRODUCT_SPECIFICATION_ACTION, { reloadOnFocus: true });
  const masters = useRecord<Branching[]>(readMasters, { onFocus: true });
  const { navigate } = useStack('PRODUCT_NAVIGATOR');
  const mayChange = useCanEditProducts();
  const productId = product.id;

  function refresh() {
    list.refresh();
    void masters.reload();
  }

  return (
    <ListScreen
      list={{ ...list, refresh }}
      top={<PartHead title={language.listProductSpec} count={counted(list.total, 'productSpec')} />}
      empty={language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      extraData={masters.data}
      onAdd={mayChange ? () => navigate('ADD_SPESIFICATION_SCREEN', { productId }) : undefined}
    >
      {(item, index) => (
        // A value is saved under the id of its specification.
        <OpenableRow list={list} row={masters.data?.find(({ name }) => name === item.name) ?? item}>
          <Row
            title={item.name || '-'}
            right={
              <>
                <Text style={[TextStyles.regular, styles.value]}>{item.detail?.value || '-'}</Text>
                <Icon name="edit-2" color={PRIMARY_COLOR} />
              </>
            }
            onPress={() =>
              navigate('EDIT_SPESIFICATION_SCREEN', { productId, specifications: masters.data, index, item })
            }
          />
        </OpenableRow>
      )}
    </ListScreen>
  );
}

const styles = StyleSheet.create({ value: { flex: 1, textAlign: 'right' } });
