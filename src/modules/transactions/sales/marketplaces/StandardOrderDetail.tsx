import type { ReactNode } from 'react';
import type { MarketplaceOrder } from '@/actions/ServiceFacade';
import { Foot, FootButton, useDocument, useParams, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { orderKey, type StandardMarket } from './markets';
import { isPaired } from './OrderLine';
import { OrderPage } from './OrderPage';

type Props = {
  market: StandardMarket;
  /** The marketplace's own controls, shown beside the save button once the order has loaded. */
  actions?: (order: MarketplaceOrder, reload: () => void) => ReactNode;
};

export function StandardOrderDetail({ market, actions }: Props) {
  const { dataOrder, returnData } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    `${market.prefix}_ORDER_DETAIL_SCREEN`,
  );
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const document = useDocument<Partial<MarketplaceOrder>>(() => market.api.readOrder(dataOrder), {
    key: orderKey(market, dataOrder),
    reload: returnData,
  });
  // The detail may not repeat the keys that the list row has.
  const order = { ...dataOrder, ...document.data };
  const reload = () => void document.reload();
  const isSaved = isOn(order.status_save) || Boolean(order.order_id_zemtak);
  const texts = language.modMarketplace;

  function save() {
    if ((order.products ?? []).every(isPaired)) void document.change(() => market.api.saveOrder(order));
    else toast.error(texts.connectAllProd, 3000);
  }

  return (
    <OrderPage
      market={market}
      order={order}
      record={document}
      textsOf={(line) =>
        isPaired(line) ? { detail: line.sku } : { detail: texts.prodNotConnect, isMissing: true }
      }
      onPair={(itemPair) =>
        navigate(`${market.prefix}_ORDER_CONNECT_PRODUCT_SCREEN`, {
          dataOrder: order,
          itemPair,
          returnData: reload,
        })
      }
      reload={reload}
      foot={
        (actions || !isSaved) && (
          <Foot>
            {actions?.(order, reload)}
            {!isSaved && (
              <FootButton
                title={texts.saveToZemtak}
                color={market.color}
                textStyle={TextStyles.semiBoldWhite}
                disabled={document.isBusy}
                onPress={save}
              />
            )}
          </Foot>
        )
      }
    />
  );
}
