import { StyleSheet, Text } from 'react-native';
import { GET_HITORY_BUY_PRICES_ACTION } from '@/actions/ServiceFacade';
import {
  Fact,
  ListScreen,
  mayOpenStockDocument,
  Section,
  Touch,
  useParams,
  usePagedList,
  useRights,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { Id } from '@/state/records';
import { IMG_NO_PRODUCT, SPACE, TextStyles } from '@/theme';

const openDocument = (id: Id) =>
  NavigationService.navigate('INVENTORY_NAVIGATOR', {
    screen: 'INVENTORY_INCOMING_VIEW_SCREEN',
    params: { id, title: language.modInventory.detailIncomingStock },
  });

export function HistoryBuyPrices() {
  const { id } = useParams('PRODUCT_NAVIGATOR', 'HISTORY_BUY_PRICES_SCREEN');
  const list = usePagedList((query) => GET_HITORY_BUY_PRICES_ACTION(query, id), {
    key: id,
    query: { sort_column: 'date', sort_type: 'desc', search: '' },
    reloadOnFocus: true,
  });
  const mayOpen = mayOpenStockDocument(useRights(), 'stock_in');
  return (
    <ListScreen
      search
      list={list}
      empty={language.modGlobal.dataNotExist}
      emptySearch={language.not_found_search}
      emptyPicture={IMG_NO_PRODUCT}
    >
      {(entry) => (
        <Touch
          pressedOpacity={0.8}
          onPress={mayOpen ? () => openDocument(entry.id) : undefined}
          style={styles.card}
        >
          <Section title={entry.trans_no}>
            <Text style={[TextStyles.regularSmallGreyDark, styles.date]}>{entry.fdate}</Text>
            <Fact label={language.supplier} value={entry.supplier_name || '-'} />
            <Fact label={language.variant} value={entry.product_variant_name || '-'} />
            <Fact label={language.qty} value={String(entry.qty)} />
            <Fact label={language.modGlobal.buyPrice} value={entry.fbuy_price} />
          </Section>
        </Touch>
      )}
    </ListScreen>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: SPACE.m }, date: { marginBottom: SPACE.s } });
