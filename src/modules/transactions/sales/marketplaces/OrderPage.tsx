/*
 * Lays out the detail page of a marketplace order: the card, the caller's own content, the
 * products, the linked sale and the known facts. Sections without data are left out, apart from
 * the product list, which then shows a count of 0. The caller supplies the request state, the
 * texts of each line and what happens on pairing.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { MarketplaceLine, MarketplaceOrder } from '@/actions/ServiceFacade';
import { Fact, Page, Section } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { formatWithLocale } from '@/utils';
import type { Market } from './markets';
import { OrderCard } from './OrderCard';
import { OrderLine } from './OrderLine';
import { priceText } from './shared/price';
import { SaleRow } from './shared/SaleRow';

type Props = {
  market: Market;
  order: MarketplaceOrder;
  /** The request for the order. */
  record: ComponentProps<typeof Page>['record'];
  /**
   * Spread last onto each OrderLine, so it decides the title and detail; an undefined title falls
   * back to the quantity and name.
   */
  textsOf: (
    line: MarketplaceLine,
  ) => Pick<ComponentProps<typeof OrderLine>, 'title' | 'detail' | 'isMissing'>;
  onPair: (line: MarketplaceLine) => void;
  /** Above the products. */
  children?: ReactNode;
  foot?: ReactNode;
};

/** A marketplace order: its lines, the sales order made from it, and whichever facts the response has. */
export function OrderPage({ market, order, record, textsOf, onPair, children, foot }: Props) {
  const currency = useSelectedStore().currency_id;
  // A response without products counts as an empty list.
  const products = order.products ?? [];
  const texts = language.modGlobal;
  // The labels also serve as React keys below, so they must differ from each other. A grand total
  // of numeric 0 is treated as unknown and gets no row.
  const facts: [label: string, value?: string | null][] = [
    [texts.purchaseDate, order.buy_date && formatWithLocale(order.buy_date, 'd MMMM yyyy, HH:mm')],
    [texts.customer, order.buyer_name],
    [language.address, order.address_full],
    [language.courier, order.shipping_agency],
    [texts.total, order.grand_total ? priceText(order.grand_total, currency) : undefined],
  ];
  // Drops undefined, null and empty values; with none left, the whole details section disappears.
  const knownFacts = facts.filter(([, value]) => value);
  // The card gets no `onPress`, which removes its arrow and list margin. The line keys include the
  // index, so two lines with the same id still get different keys.
  return (
    <Page record={record} foot={foot}>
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
          <SaleRow order={order} />
        </Section>
      ) : null}
      {knownFacts.length > 0 && (
        <Section title={texts.orderDetails}>
          {knownFacts.map(([label, value]) => (
            <Fact key={label} label={label} value={value} />
          ))}
        </Section>
      )}
    </Page>
  );
}
