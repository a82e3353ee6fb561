import { Input, Pair, SwitchLabel } from '@/components/SharedComponents';
import { language } from '@/languages';
import { OutletPrices } from './OutletPrices';
import type { Bind } from './VariantBlock';

type PlainValues = {
  sku: string;
  alt_name: string;
  stock_qty: number;
  buy_price: number;
  pos_price: number;
  online_price: number;
  market_price: number;
};

type Props<Values> = { bind: Bind<Values>; /** The product's stock is tracked. */ hasStock: boolean };

export const PlainFields = ({ bind, hasStock }: Props<PlainValues>) => (
  <>
    <Pair>
      <Input decimal currency title={language.storePrice} {...bind('pos_price')} />
      <Input decimal currency title={language.onlinePrice} {...bind('online_price')} />
    </Pair>
    <Pair>
      <Input decimal currency title={language.buyPrice} {...bind('buy_price')} />
      <Input decimal currency title={language.marketPrice} {...bind('market_price')} />
    </Pair>
    <Pair>
      <Input title={language.sku} {...bind('sku')} />
      {hasStock && <Input decimal title={language.stock} {...bind('stock_qty')} />}
    </Pair>
    <Input title={language.altName} {...bind('alt_name')} />
  </>
);

/** A franchisor's new variant: branches and outlets pay their own prices. */
export const newFranchisorRow = {
  sku: '',
  stock_qty: 0,
  buy_price: 0,
  pos_price: 0,
  sell_to_branch: 0,
  sell_price_level_1: 0,
  sell_price_level_2: 0,
  sell_price_level_3: 0,
  sell_price_level_4: 0,
  sell_price_level_5: 0,
  same_sell_price_online: false,
};
type FranchisorValues = typeof newFranchisorRow;

type FranchisorProps = Props<FranchisorValues> & { isExplained: boolean; onExplain: () => void };

export const FranchisorFields = ({ bind, hasStock, ...explained }: FranchisorProps) => (
  <>
    <Pair>
      <Input title={language.sku} {...bind('sku')} />
      {hasStock && <Input decimal title={language.stock} {...bind('stock_qty')} />}
    </Pair>
    <Pair>
      <Input decimal currency title={language.modProduct.capitalPrice} {...bind('buy_price')} />
      <Input decimal currency title={language.modProduct.sellingPriceBranch} {...bind('sell_to_branch')} />
    </Pair>
    <OutletPrices bind={(level) => bind(`sell_price_level_${level}`)} {...explained} />
    <SwitchLabel
      label={language.modProduct.priceOnlineSame}
      value={bind('same_sell_price_online').value}
      onSwitch={bind('same_sell_price_online').onChangeText}
    />
  </>
);
