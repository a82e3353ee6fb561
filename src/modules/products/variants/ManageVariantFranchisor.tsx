import { useState } from 'react';
import { Input, Pair, SwitchLabel, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { OutletPrices } from './OutletPrices';
import { VariantSetup } from './VariantSetup';

/** The variants of a product that a franchisor is making, with what branches and outlets pay. */
export function ManageVariantFranchisor() {
  const params = useParams('PRODUCT_NAVIGATOR', 'MANAGE_VARIANT_FRANCHISOR_SCREEN');
  const { sellPrice = 0, buyPrice = 0, marketPrice = null, variantTypes = {} } = params;
  const [explained, setExplained] = useState<string[]>();
  return (
    <VariantSetup
      params={params}
      newRow={{
        sku: '',
        stock_qty: 0,
        buy_price: buyPrice,
        pos_price: sellPrice,
        market_price: marketPrice,
        sell_to_branch: 0,
        sell_price_level_1: 0,
        sell_price_level_2: 0,
        sell_price_level_3: 0,
        sell_price_level_4: 0,
        sell_price_level_5: 0,
        same_sell_price_online: false,
      }}
      toBody={({ variant_types, pos_price, ...row }, label) => ({
        ...row,
        label,
        name: variant_types.join(','),
        sell_price_pos: pos_price,
      })}
      optionsOf={(name) =>
        Object.entries(variantTypes)
          .filter(([known]) => known.toLowerCase() === name.toLowerCase())
          .flatMap(([, options]) => Object.values(options))
      }
    >
      {(bind, { variant_types }) => (
        <>
          <Pair>
            <Input title={language.sku} {...bind('sku')} />
            {params.track_inventory && <Input decimal title={language.stock} {...bind('stock_qty')} />}
          </Pair>
          <Pair>
            <Input decimal currency title={language.modProduct.capitalPrice} {...bind('buy_price')} />
            <Input
              decimal
              currency
              title={language.modProduct.sellingPriceBranch}
              {...bind('sell_to_branch')}
            />
          </Pair>
          <OutletPrices
            bind={(level) => bind(`sell_price_level_${level}`)}
            isExplained={explained === variant_types}
            onExplain={() => setExplained(explained === variant_types ? undefined : variant_types)}
          />
          <SwitchLabel
            label={language.modProduct.priceOnlineSame}
            value={bind('same_sell_price_online').value}
            onSwitch={bind('same_sell_price_online').onChangeText}
          />
        </>
      )}
    </VariantSetup>
  );
}
