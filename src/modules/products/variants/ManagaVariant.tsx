import { useParams } from '@/components/SharedComponents';
import { PlainFields } from './fields';
import { handOver } from './handOver';
import { VariantSetup } from './VariantSetup';

/** Variant setup while a plain store or an outlet creates a product. */
export function ManagaVariant() {
  const params = useParams('PRODUCT_NAVIGATOR', 'MANAGE_VARIANT_SCREEN');
  const { sellPrice = 0, sellPriceOnline = 0, buyPrice = 0, marketPrice = 0 } = params;
  return (
    <VariantSetup
      types={params.types}
      rows={params.initialVariants}
      newRow={{
        alt_name: '',
        sku: '',
        stock_qty: 0,
        pos_price: sellPrice,
        online_price: sellPriceOnline,
        buy_price: buyPrice,
        market_price: marketPrice,
      }}
      onSave={handOver(params, (row, label) => ({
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
      }))}
    >
      {(bind) => <PlainFields bind={bind} hasStock={Boolean(params.track_inventory)} />}
    </VariantSetup>
  );
}
