/*
 * Shows one Shopee order and saves it to the store's books. The order from the list is passed to
 * useListedOrder together with `find`, and the result feeds the page. Lines without a pairing are
 * marked and lead to the pairing screen, and saving is refused until each line is paired.
 */
import { dispatch, GET_SHOPEE_ORDER_BY_ID, SHOPEE_ORDER_SAVE, type ListQuery } from '@/actions/ServiceFacade';
import { Foot, FootButton, useParams, useSingleFlight, useStack } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { toast } from '@/state/overlays';
import { isOn } from '@/utils';
import { SHOPEE } from '../markets';
import { isPaired } from '../OrderLine';
import { OrderPage } from '../OrderPage';
import { useListedOrder } from '../useListedOrder';

/**
 * Renames `dataRes` to `data`, the shape useListedOrder is given.
 */
async function find(query: ListQuery) {
  const { status, dataRes } = await GET_SHOPEE_ORDER_BY_ID(query);
  return { status, data: dataRes };
}

export function ShopeeOrderDetail() {
  const { dataOrder } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'SHOPEE_ORDER_DETAIL');
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const { order, record } = useListedOrder(dataOrder, find);
  const { id, shop_id, products = [] } = order;

  // Pairing is checked at the press, not by disabling the button, so the user is told why nothing
  // was saved. An order without products passes the check, since `every` is true for an empty
  // list.
  const [save, isSaving] = useSingleFlight(async () => {
    if (products.every(isPaired)) await dispatch(SHOPEE_ORDER_SAVE({ id, shop_id }));
    else toast.error(language.modMarketplace.connectAllProd, 3000);
  });

  // The save button disappears once `status_save` is on, so a saved order is not offered for
  // saving again.
  return (
    <OrderPage
      market={SHOPEE}
      order={order}
      record={record}
      textsOf={(line) => ({
        title: line.name,
        isMissing: !isPaired(line),
        detail: isPaired(line)
          ? [counted(line.qty ?? '', 'product'), line.sku].filter(Boolean).join(' - ')
          : language.not_connected_product,
      })}
      onPair={(itemPair) => navigate('SHOPEE_ORDER_CONNECT_PRODUCT', { itemPair })}
      foot={
        !isOn(order.status_save) && (
          <Foot>
            <FootButton
              title={language.modMarketplace.saveToZemtak}
              disabled={isSaving}
              onPress={() => void save()}
              color={SHOPEE.color}
            />
          </Foot>
        )
      }
    />
  );
}
