/*
 * Lays out an order in a fixed sequence: its card, whatever the caller puts in between, the
 * products, the sale in the store if there is one, and the facts about the purchase. It sends
 * nothing itself; the caller supplies the wording of each line through `textsOf`, the pairing
 * through `onPair` and the rereading through `reload`, so marketplaces with different rules can
 * share the layout.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { MarketplaceLine, MarketplaceOrder, RootState } from '@/actions/ServiceFacade';
import { Fact, Page, Section } from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';
import type { Market } from './markets';
import { OrderCard } from './OrderCard';
import { OrderLine } from './OrderLine';
import { priceText } from './price';
import { SaleRow } from './SaleRow';

type Props = {
  market: Market;
  order: MarketplaceOrder;
  /** What is written about a product. */
  textsOf: (
    line: MarketplaceLine,
  ) => Pick<ComponentProps<typeof OrderLine>, 'title' | 'detail' | 'isMissing'>;
  onPair: (line: MarketplaceLine) => void;
  /** Reads the order again. */
  reload: () => void;
  /** Above the products. */
  children?: ReactNode;
  foot?: ReactNode;
};

/** An order of a marketplace: its products, who bought it, and what it is in the store's own sales. */
export function OrderPage({ market, order, textsOf, onPair, reload, children, foot }: Props) {
  const currency = useSelector((state: RootState) => state.auth.store.currency_id);
  // An order may come without its lines; the heading then counts 0 and the section stays empty.
  const { products = [] } = order;
  const texts = language.modGlobal;
  // A row without a value is dropped when drawn. The total is compared with undefined and not
  // tested for truth, so that a total of 0 still reaches `priceText`.
  const facts: [label: string, value?: string | null][] = [
    [texts.purchaseDate, order.buy_date && formatWithLocale(order.buy_date, 'd MMMM yyyy, HH:mm')],
    [texts.customer, order.buyer_name],
    [language.address, order.address_full],
    [language.courier, order.shipping_agency],
    [texts.total, order.grand_total === undefined ? undefined : priceText(order.grand_total, currency)],
  ];
  // The index is part of a line's key because two lines may carry the same id.
  return (
    <Page foot={foot}>
      <OrderCard market={market} order={order} />
      {children}
      <Section title={`${language.modMarketplace.prodList} (${products.length})`}>
        {products.map((line, index) => (
          <OrderLine
            key={`${line.id} ${index}`}
            market={market}
            line={line}
            onPair={() => onPair(line)}
            {...textsOf(line)}
          />
        ))}
      </Section>
      {order.order_id_zemtak ? (
        <Section title={language.marketplaces.inStore}>
          <SaleRow order={order} reload={reload} />
        </Section>
      ) : null}
      <Section title={texts.orderDetails}>
        {facts.map(([label, value]) => (value ? <Fact key={label} label={label} value={value} /> : null))}
      </Section>
    </Page>
  );
}
