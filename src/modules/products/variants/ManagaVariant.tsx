import { Input, Pair, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { VariantSetup } from './VariantSetup';

/** The variants of a product that a plain store or an outlet is making. */
export function ManagaVariant() {
  const params = useParams('PRODUCT_NAVIGATOR', 'MANAGE_VARIANT_SCREEN');
  const { sellPrice = 0, sellPriceOnline = 0, buyPrice = 0, marketPrice = 0 } = params;
  return (
    <VariantSetup
      params={params}
      newRow={{
        alt_name: '',
        sku: '',
        stock_qty: 0,
        pos_price: sellPrice,
        online_price: sellPriceOnline,
        buy_price: buyPrice,
        market_price: marketPrice,
      }}
      toBody={(row, label) => ({
        name: row.variant_types.join(','),
        alt_name: row.alt_name,
        sku: row.sku,
        stock_qty: row.stock_qty,
        buy_price: row.buy_price,
        market_price: row.market_price,
        sell_price: row.online_price,
        sell_price_pos: row.pos_price,
        label,
        unit: '',
        package_option_id: '',
        package_option_name: '',
        photo_xs: '',
        vweight: '',
        is_default: '',
        barcode: '',
        expired_date: null,
        rack: null,
        is_newform: true,
        view_order: 0,
        weight: '',
        track_inventory: 0,
      })}
    >
      {(bind) => (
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
            {params.track_inventory && <Input decimal title={language.stock} {...bind('stock_qty')} />}
          </Pair>
          <Input title={language.altName} {...bind('alt_name')} />
        </>
      )}
    </VariantSetup>
  );
}
