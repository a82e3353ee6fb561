import type { ReactNode } from 'react';
import type { MarketplaceOrder } from '@/actions/ServiceFacade';
import { Foot, FootButton, useParams, useRecord, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { TextStyles } from '@/theme';
import { isOn } from '@/utils';
import type { StandardMarket } from './markets';
import { isPaired } from './OrderLine';
import { OrderPage } from './OrderPage';

type Props = {
  market: StandardMarket;
  /** The marketplace's own controls, shown beside the save button once the order has loaded. */
  actions?: (order: MarketplaceOrder) => ReactNode;
};

export function StandardOrderDetail({ market, actions }: Props) {
  const { dataOrder } = useParams('MARKETPLACE_SALES_NAVIGATOR', `${market.prefix}_ORDER_DETAIL_SCREEN`);
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const record = useRecord<Partial<MarketplaceOrder>>(() => market.api.readOrder(dataOrder), {
    key: dataOrder.id,
  });
  // The detail may not repeat the keys that the list row has.
  const order = { ...dataOrder, ...record.data };
  const isSaved = isOn(order.status_save) || Boolean(order.order_id_zemtak);
  const texts = language.modMarketplace;

  function save() {
    if ((order.products ?? []).every(isPaired)) void market.api.saveOrder(order);
    else toast.error(texts.connectAllProd, 3000);
  }

  return (
    <OrderPage
      market={market}
      order={order}
      record={record}
      textsOf={(line) =>
        isPaired(line) ? { detail: line.sku } : { detail: texts.prodNotConnect, isMissing: true }
      }
      onPair={(itemPair) =>
        navigate(`${market.prefix}_ORDER_CONNECT_PRODUCT_SCREEN`, {
          dataOrder: order,
          itemPair,
        })
      }
      foot={
        (actions || !isSaved) && (
          <Foot>
            {actions?.(order)}
            {!isSaved && (
              <FootButton
                title={texts.saveToZemtak}
                color={market.color}
                textStyle={TextStyles.semiBoldWhite}
                onPress={save}
              />
            )}
          </Foot>
        )
      }
    />
  );
}
