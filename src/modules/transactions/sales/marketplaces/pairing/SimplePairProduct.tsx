/*
 * Fits PairProduct to markets whose search results carry ready price texts. The market, search and
 * connect props pass straight through, while the order line and each candidate are turned into the
 * same three facts, so that the two can be compared row by row.
 */
import type { ComponentProps } from 'react';
import type { MarketplaceLine } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { PairProduct } from './PairProduct';
import type { Facts } from './ProductFacts';

type Props = Pick<ComponentProps<typeof PairProduct>, 'market' | 'search' | 'connect'> & {
  line: MarketplaceLine;
  price: string;
};

/** For Shopee and Tokopedia, whose product searches have the same fields. */
export function SimplePairProduct({ line, price, ...props }: Props) {
  // The price is a separate argument because its source differs: the line's comes formatted from
  // the caller, a candidate's is `fsell_price_pos`, or `fprice` when that is empty.
  const factsOf = (unitPrice: unknown, { qty, sku }: Pick<MarketplaceLine, 'qty' | 'sku'>): Facts => [
    [language.modMarketplace.unitPrice, unitPrice],
    [language.modGlobal.qtyFW, qty],
    [language.modGlobal.sku, sku],
  ];
  return (
    <PairProduct
      {...props}
      product={{
        picture: line.pictures,
        name: line.name,
        detail: [line.qty, line.sku],
        facts: factsOf(price, line),
      }}
      searchBy={(text) => ({ search_column: 'name', search_text: text })}
      detailOf={({ qty, sku }) => [qty, sku]}
      factsOf={(candidate) => factsOf(candidate.fsell_price_pos || candidate.fprice, candidate)}
      saveLabel={language.modGlobal.save}
    />
  );
}
