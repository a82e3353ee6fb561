import { useState } from 'react';
import type { BukalapakOrder, MarketplaceLine } from '@/actions/ServiceFacade';
import {
  closeThen,
  Icon,
  ModalConfirm,
  ModalOptions,
  Section,
  Touch,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { IcZemtakIndicator, PINK_BL } from '@/theme';
import { BUKALAPAK } from '../markets';
import { isPaired, LinkButton, OrderLine } from '../OrderLine';
import { ProductPicture } from '../ProductPicture';
import { isUnpaired } from './orderState';

function detailOf(line: MarketplaceLine) {
  const texts = language.modMarketplace;
  if (!isPaired(line)) return texts.prodNotConnect;
  return Number(line.quantity) ? line.sku || '-' : texts.prodOrderCancelled;
}

export function OrderLines({ order }: { order: BukalapakOrder }) {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const [line, setLine] = useState<MarketplaceLine>();
  const [open, setOpen] = useState<'menu' | 'question'>();
  const close = () => setOpen(undefined);
  const { products = [] } = order;

  const pair = (itemPair: MarketplaceLine) =>
    navigate('BUKALAPAK_ORDER_CONNECT_PRODUCT_SCREEN', { dataOrder: order, itemPair });

  function ask(next: 'menu' | 'question', about: MarketplaceLine) {
    setLine(about);
    setOpen(next);
  }

  /** Pairing a paired line again needs a confirmation. */
  function right(product: MarketplaceLine) {
    if (isPaired(product))
      return (
        <Touch label="modMarketplace.reconnectProd" onPress={() => ask('question', product)}>
          <ProductPicture uri={product.image} market={BUKALAPAK} badge={IcZemtakIndicator} />
        </Touch>
      );
    if (isUnpaired(product)) return <LinkButton color={PINK_BL} onPress={() => pair(product)} />;
    return (
      <Icon
        name="more-vertical"
        size={24}
        label="marketplaces.options"
        onPress={() => ask('menu', product)}
      />
    );
  }

  return (
    <Section title={`${language.modMarketplace.prodList} (${products.length})`}>
      {products.map((product, index) => (
        <OrderLine
          key={`${product.product_id} ${index}`}
          market={BUKALAPAK}
          line={product}
          detail={detailOf(product)}
          isMissing={!isPaired(product)}
          onPair={() => pair(product)}
          right={right(product)}
        />
      ))}
      <ModalOptions
        fitsContent
        isVisible={open === 'menu'}
        onClose={close}
        options={[
          {
            option: language.modMarketplace.reconnectProd,
            icon: { name: 'link-2' },
            handler: () => closeThen(close, () => setOpen('question'), 800),
          },
        ]}
      />
      <ModalConfirm
        isVisible={open === 'question'}
        onClose={close}
        onConfirm={() => line && pair(line)}
        text={language.marketplaces.reconnectQuestion}
      />
    </Section>
  );
}
